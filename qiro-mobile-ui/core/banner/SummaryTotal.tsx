import { BANNER_CONSTANTS, type BannerAppName, PersistentBanner } from '@zek/responsive-common-ui/banner';
import { closeWizard } from '#core/general/phone.ts';
import { COMPANY_LOGO } from '#core/general/services.ts';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { usePreferredCurrency } from './usePreferredCurrency.ts';

/** The banner above the tabs. */
export function SummaryTotal({ appName = BANNER_CONSTANTS.APP_NAMES.DEFAULT }: { appName?: BannerAppName }) {
  const { ticker } = useData('PARTICIPANT_SUMMARY');
  const { todayValue } = useData('ASSET_SUMMARY_VALUE');
  const [currency, rate] = usePreferredCurrency();

  return (
    <PersistentBanner
      appName={appName}
      logoUrl={COMPANY_LOGO(ticker)}
      totalValue={todayValue && todayValue * rate}
      totalLabel={t('common.total')}
      currency={currency}
      showTotal
      onLogoClick={() => closeWizard({ value: { url: '/dashboard', reload: false } })}
    />
  );
}
