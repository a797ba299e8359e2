/*
 * Puts together the paths of the services and the address of company logos from build settings and
 * stored values. A service's own setting replaces its whole default prefix, version included. The
 * constants are worked out as the module loads, so a value stored later has no effect until the
 * next load.
 */
import { buildSetting, readStorage } from '@zek/responsive-common-ui/host';

/**
 * An empty stored version also falls back to v1.
 */
const apiVersion = readStorage('apiVersion') || 'v1';
const service = (name: string, setting: string) => buildSetting(setting) ?? `/QIROVA/${name}/${apiVersion}`;

const participantAction = service('participant-action', 'PARTICIPANT_ACTION_SERVICE_URI');
const transaction = service('transaction', 'TRANSACTION_SERVICE_URI');

/** The paths of the services. Read once, when the app loads. */
export const endpoints = {
  userPreferences: `${participantAction}/participant-action/user-preferences`,
  detailsOne: `${participantAction}/participant-action/proceed-cover-costs`,
  detailsTwo: `${participantAction}/participant-action/grant-share-exercises`,
  exerciseType: `${transaction}/transaction/exercise-type`,
  review: `${transaction}/transaction/review-transactions`,
  // `encodeReference` is declared further down, which works because it is called only once the
  // module has loaded. A reference "a/b==" becomes "a%2Fb==".
  openOrder: (reference: string) => `${transaction}/transaction/order/${encodeReference(reference)}`,
  order: `${service('order', 'ORDER_SERVICE_URI')}/order`,
  participantSummary: `${service('participants', 'PARTICIPANTS_SERVICE_URI')}/participants/participant-summary`,
  properties: `${service('properties', 'PROPERTIES_URI')}/properties`,
  wTaxForm: `${service('taxes', 'TAXES_URI')}/taxes/w-tax-form`,
  companySettings: `${service('company', 'COMPANY_SERVICE_URI')}/company/company-cct-settings`,
  platformSettings: `${service('platform-services', 'PLATFORM_SERVICES_URI')}/platform-services/sof-code`,
  stockIndexes: `${service('market', 'MARKET_SERVICE_URI')}/market/stock-indexes`,
};

/** A reference that stays one segment of a path. Its "==" and "+" go back to the service as they came. */
const encodeReference = (reference: string) => reference.replaceAll(/[/?#%\s]/g, encodeURIComponent);

/**
 * Mock mode comes before a stored address, so that logos then come from the page's own origin.
 */
const assetsBaseUrl =
  buildSetting('MOCK_MODE') === 'true'
    ? window.location.origin
    : readStorage('assetsBaseurl') || buildSetting('ASSETS_BASE_URL') || window.location.origin;
const logoFolder = buildSetting('COMPANY_LOGO_URI') ?? '/DRAVWebApp/com/kol/drav/companies';

/** The address of a company's logo. */
export const companyLogo = (ticker: string) =>
  `${assetsBaseUrl}${logoFolder}/${encodeURIComponent(ticker)}/images/logo_small.gif`;
