import { buildSetting, readStorage, servicePrefix } from '@zek/responsive-common-ui/host';

/** The participants service tells whether an identifier is on file; the older web application could too. */
const IS_NATIVE_MOBILE = true;

const hasDevelopmentPaths = Boolean(buildSetting('IS_NATIVE_MOBILE_DEV_URI'));

const PARTICIPANTS = hasDevelopmentPaths ? '/qirova-participants' : servicePrefix('participants');
const PLATFORM_SERVICES = hasDevelopmentPaths
  ? '/qirova-platform-services'
  : servicePrefix('platform-services');

const developmentBase = buildSetting('BASE_URI_DEV');
const olderApplication = developmentBase
  ? `${developmentBase}/DRAVWebApp`
  : readStorage('baseUrl', 'session') || '/DRAVWebApp';

/** The paths of the services, settled when the page loads. */
export const ENDPOINTS = {
  COUNTRIES: (category: string) => `${PLATFORM_SERVICES}/platform-services/countries/${category}`,
  CAT_REPORTING_IDENTIFIER: `${PARTICIPANTS}/participants/cat-reporting/identifier`,
  CAT_REPORTING_IDENTIFIER_AVAILABLE: (inApp = IS_NATIVE_MOBILE) =>
    inApp
      ? `${PARTICIPANTS}/participants/cat-reporting/identifier/available`
      : `${olderApplication}/speedbumps/cat-reporting.do`,
};
