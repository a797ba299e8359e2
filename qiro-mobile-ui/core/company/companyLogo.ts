/*
 * Builds logo addresses from a ticker, which is encoded so that a character such as `/` stays
 * within its path segment.
 */
import { buildSetting } from '@zek/responsive-common-ui/host';
import { appConfig } from '#core/requests/services.ts';

const companyLogoFolder =
  buildSetting('COMAPNY_LOGO_URI') ?? `${appConfig.assetsBaseUrl}/DRAVWebApp/com/kol/drav/companies`;

/** The address of a company's logo. */
export const companyLogo = (ticker: string) =>
  `${companyLogoFolder}/${encodeURIComponent(ticker)}/images/logo_small.gif`;
