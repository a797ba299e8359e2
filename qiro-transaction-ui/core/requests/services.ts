/*
 * Works out where each service and the company logos are found, from build settings with a default
 * for each. Other modules append their own paths to these prefixes.
 */
import { buildSetting, readBaseUrl, servicePrefix } from '@zek/responsive-common-ui/host';

/**
 * A setting replaces the whole prefix, not just a part of it.
 */
const service = (name: string, setting: string) => buildSetting(setting) ?? servicePrefix(name);

/** The path with which the addresses of each service begin. Read once, when the app loads. */
export const SERVICE_PREFIX = {
  participantAction: service('participant-action', 'PARTICIPANT_ACTION_SERVICE_URI'),
  transaction: service('transaction', 'TRANSACTION_SERVICE_URI'),
  order: service('order', 'ORDER_SERVICE_URI'),
  participants: service('participants', 'PARTICIPANTS_SERVICE_URI'),
  properties: service('properties', 'PROPERTIES_URI'),
  taxes: service('taxes', 'TAXES_URI'),
  company: service('company', 'COMPANY_SERVICE_URI'),
  platformServices: service('platform-services', 'PLATFORM_SERVICES_URI'),
  market: service('market', 'MARKET_SERVICE_URI'),
};

/**
 * `sendRequest` compares addresses with this very text to leave out the loader, so requests for
 * the quotes must use this constant unchanged.
 */
export const STOCK_INDEXES = `${SERVICE_PREFIX.market}/market/stock-indexes`;

const assetsBaseUrl = readBaseUrl('assetsBaseurl', 'ASSETS_BASE_URL');
const logoFolder = buildSetting('COMPANY_LOGO_URI') ?? '/DRAVWebApp/com/kol/drav/companies';

/** The address of a company's logo. */
export const companyLogo = (ticker: string) =>
  `${assetsBaseUrl}${logoFolder}/${encodeURIComponent(ticker)}/images/logo_small.gif`;
