/*
 * Settles, while the module loads, the base addresses, the name of the API key header and the path
 * prefix of each REST service. Build settings take precedence over the defaults given here, and
 * the results are plain strings in two tables, so a setting that changes later has no effect on
 * them.
 */
import { buildSetting, readBaseUrl, servicePrefix } from '@zek/responsive-common-ui/host';

/** Where REST requests and pictures go. Read once, when the app loads. */
export const appConfig = {
  apiBaseUrl: readBaseUrl('baseurl', 'BASE_URL'),
  assetsBaseUrl: readBaseUrl('assetsBaseurl', 'ASSETS_BASE_URL'),
  apiKeyHeader: buildSetting('AUTH_HEADER') ?? 'apikey',
};

/**
 * `??` falls back to the prefix made from `name` only when the setting is null or undefined. The
 * name is part of the address and may differ from the member: `otherHoldings` passes
 * 'other-holdings-service'.
 */
const service = (name: string, setting: string) => buildSetting(setting) ?? servicePrefix(name);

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
