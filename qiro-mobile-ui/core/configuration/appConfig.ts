/*
 * Settles, while the module loads, which hosts and paths requests use, and holds constants shared
 * across the app. Hosts come first, since the logo folder is built on them, then the path of each
 * service. What is stored in the browser is read only then, so a change there needs a reload.
 */
import { buildSetting } from '@zek/responsive-common-ui/host';

/**
 * Only the exact text `true` turns this on. Both hosts are then the page's own origin, whatever is
 * stored or built in.
 */
const isMocked = buildSetting('MOCK_MODE') === 'true';
const ownOrigin = window.location.origin;

/**
 * With `||` an empty stored text counts as none and gives `v1`.
 */
const apiVersion = localStorage.getItem('apiVersion') || 'v1';

/** Where REST requests and pictures go. Read once, when the app loads. */
export const appConfig = {
  apiBaseUrl: isMocked ? ownOrigin : localStorage.getItem('baseurl') || buildSetting('BASE_URL') || ownOrigin,
  assetsBaseUrl: isMocked
    ? ownOrigin
    : localStorage.getItem('assetsBaseurl') || buildSetting('ASSETS_BASE_URL') || ownOrigin,
  apiKeyHeader: buildSetting('AUTH_HEADER') ?? 'apikey',
};

/**
 * A setting replaces the whole folder, host included; only without one does `assetsBaseUrl`
 * matter.
 */
const companyLogoFolder =
  buildSetting('COMAPNY_LOGO_URI') ?? `${appConfig.assetsBaseUrl}/DRAVWebApp/com/kol/drav/companies`;

/** The address of a company's logo. */
export const COMPANY_LOGO = (ticker: string) =>
  `${companyLogoFolder}/${encodeURIComponent(ticker)}/images/logo_small.gif`;

/**
 * A build setting replaces the whole path, version included, so a stored version reaches only
 * services without one. With neither, `order` gives `/QIROVA/order/v1`.
 */
const service = (name: string, setting: string) => buildSetting(setting) ?? `/QIROVA/${name}/${apiVersion}`;

/** The path with which the addresses of each REST service begin. */
export const SERVICE_PREFIX = {
  activities: service('activities', 'ACTIVITIES_URI'),
  order: service('order', 'ORDER_URI'),
  company: service('company', 'COMPANY_URI'),
  restrictions: service('restrictions', 'RESTRICTIONS_URI'),
  platformServices: service('platform-services', 'PLATFORM_SERVICES_URI'),
  taxes: service('taxes', 'TAX_SERVICE_URI'),
  actions: service('actions', 'ACTIONS_URI'),
  agreements: service('agreements', 'AGREEMENTS_URI'),
  grants: service('grants', 'GRANTS_URI'),
  properties: service('properties', 'PROPERTIES_URI'),
  vestings: service('vestings', 'VESTINGS_URI'),
  shares: service('shares', 'SHARES_URI'),
  espp: service('espp', 'ESPP_URI'),
  esppElections: service('espp-elections', 'ESPP_ELECTIONS_URI'),
  election: service('election', 'ELECTIONS_URI'),
  taxElections: service('tax-elections', 'TAX_ELECTIONS_URI'),
  otherHoldings: service('other-holdings-service', 'OTHER_HOLDINGS_URI'),
  market: service('market', 'MARKET_URI'),
  participants: service('participants', 'PARTICIPANTS_URI'),
  assetSummary: service('asset-summary', 'ASSET_SUMMARY_URI'),
  fees: service('fees', 'FEES_URI'),
};

export const HOST_ACTION = {
  CLOSE_MODAL: 'closeModal',
  FETCH: 'fetch',
  OPEN_FILE: 'openFile',
  OPEN_MODAL: 'openModal',
  OPEN_WINDOW: 'open',
  URL: 'url',
  ANALYTICS: 'analytics',
} as const;

export const APP_NAME = { MOBILE_UI: 'mobileUI', TRANSACTION_UI: 'transactionUI' } as const;

export const HOST_MESSAGE = { REFETCH_DATA: 'refetchData' } as const;

export const MOBILE_ROUTE = { ACTIVITY_TAX_PAYMENT_ELECTIONS: '/activity/tax-payment-elections' } as const;

/** The company setting that shows share quantities with three decimals. */
export const FRACTIONAL_SHARE_FLAG = {
  SOF_CODE: 4822,
  DECIMAL_PLACES: { ZERO: 0, THREE: 3 },
  DESCRIPTION: 'ESPP FRACTIONAL SHARE FLAG',
  ZERO_WITH_3_DECIMAL: '0.000',
  ZERO: 0,
} as const;

/** The company setting that refuses transactions. */
export const TRANSACTION_WIZARD_DISABLE = 4831;

/**
 * Amounts count as being in this currency: `usePreferredCurrency` falls back to it at a rate of 1.
 * Another code here would relabel amounts without converting them.
 */
export const DEFAULT_CURRENCY = 'USD';

/** Shown in place of an encrypted identifier. */
export const MASKED_VALUE = '#'.repeat(13);

export const DASHBOARD_URL = '/dashboard';

export const TBD_VALUE = { TBD: 'TBD' } as const;

export const DISCLOSURE_TYPE = { ACTIVITY: 'ACTIVITY', HOLDINGS: 'HOLDINGS' } as const;

export const SORT_DIRECTION = { ASCENDING: 'asc', DESCENDING: 'desc' } as const;
