/*
 * Joins the company's ticker, today's value in dollars and the preferred currency into one banner.
 * A tap on the logo asks the phone to close the page.
 */
import { BANNER_CONSTANTS, type BannerAppName, PersistentBanner } from '@zek/responsive-common-ui/banner';
import { companyLogo } from '#core/company/companyLogo.ts';
import { usePreferredCurrency } from '#core/participant/usePreferredCurrency.ts';
import { closeWizard } from '#core/requests/phone.ts';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';

/** The banner above the tabs. */
export function SummaryTotal({ appName = BANNER_CONSTANTS.APP_NAMES.DEFAULT }: { appName?: BannerAppName }) {
  const { ticker } = useData('PARTICIPANT_SUMMARY');
  const { todayValue } = useData('ASSET_SUMMARY_VALUE');
  // The rate is what one dollar is worth in the currency: 1000 at 0.8 shows as 800. A missing
  // value is passed on as it is, not multiplied into NaN.
  const [currency, rate] = usePreferredCurrency();

  return (
    <PersistentBanner
      appName={appName}
      logoUrl={companyLogo(ticker)}
      totalValue={todayValue && todayValue * rate}
      totalLabel={t('common.total')}
      currency={currency}
      showTotal
      onLogoClick={() => closeWizard({ value: { url: '/dashboard', reload: false } })}
    />
  );
}
