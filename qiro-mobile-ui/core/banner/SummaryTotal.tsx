import { BANNER_CONSTANTS, type BannerAppName, PersistentBanner } from '@zek/responsive-common-ui/banner';
import { useLayoutEffect, useRef } from 'react';
import { closeWizard } from '#core/general/phone.ts';
import { COMPANY_LOGO } from '#core/general/services.ts';
import { setListTopOffset } from '#core/store/listTopOffset.ts';
import { useAppDispatch } from '#core/store/mobileStore.ts';
import { useData } from '#core/store/resources.ts';
import { useTexts } from '#core/texts/index.ts';
import { usePreferredCurrency } from './usePreferredCurrency.ts';

/** The banner above the tabs. Its height, which the lists below it need, is kept in the store. */
export function SummaryTotal({ appName = BANNER_CONSTANTS.APP_NAMES.DEFAULT }: { appName?: BannerAppName }) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const boxReference = useRef<HTMLDivElement>(null);
  const { ticker } = useData('PARTICIPANT_SUMMARY');
  const { todayValue } = useData('ASSET_SUMMARY_VALUE');
  const [currency, rate] = usePreferredCurrency();

  // A logo that loads late or a total that needs a second line makes the banner higher.
  useLayoutEffect(() => {
    const box = boxReference.current;
    if (!box) return;
    const observer = new ResizeObserver(() => dispatch(setListTopOffset(box.offsetHeight)));
    observer.observe(box);
    return () => observer.disconnect();
  }, [dispatch]);

  return (
    <div ref={boxReference}>
      <PersistentBanner
        appName={appName}
        logoUrl={COMPANY_LOGO(ticker)}
        totalValue={todayValue && todayValue * rate}
        totalLabel={t('common.total')}
        currency={currency}
        showTotal
        onLogoClick={() => closeWizard({ value: { url: '/dashboard', reload: false } })}
      />
    </div>
  );
}
