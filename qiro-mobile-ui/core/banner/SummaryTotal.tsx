import { BANNER_CONSTANTS, type BannerAppName, PersistentBanner } from '@zek/responsive-common-ui/banner';
import { useLayoutEffect, useRef } from 'react';
import { COMPANY_LOGO, DASHBOARD_URL } from '../configuration/appConfig.ts';
import { useAppDispatch, useAppSelector } from '../store/mobileStore.ts';
import { setListTopOffset } from '../store/uiActions.ts';
import { useTexts } from '../texts/index.ts';
import { closeWizard } from '../wizards/closeWizard.ts';
import { usePreferredCurrency } from './usePreferredCurrency.ts';

/** The banner above the tabs. Its height, which the lists below it need, is kept in the store. */
export function SummaryTotal({ appName = BANNER_CONSTANTS.APP_NAMES.DEFAULT }: { appName?: BannerAppName }) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const boxReference = useRef<HTMLDivElement>(null);
  const { ticker = '' } = useAppSelector(({ core }) => core.participant.data);
  const { todayValue } = useAppSelector(({ core }) => core.assetSummaryValue.data);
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
        totalValue={todayValue ? Number.parseFloat(String(todayValue)) * rate : todayValue}
        totalLabel={t('common.total')}
        currency={currency}
        showTotal
        onLogoClick={() => closeWizard({ value: { url: DASHBOARD_URL, reload: false } })}
      />
    </div>
  );
}
