import react from '@vitejs/plugin-react';
import type { UserConfig } from 'vite';

/** Settings that a deployment may give to a build through its environment, by the packages that read them. */
const BUILD_SETTINGS: Readonly<Record<string, readonly string[]>> = {
  '@zek/responsive-common-ui': ['MOCK_MODE', 'IS_PAYLOAD_STRINGIFY'],
  '@zek/desktop-lib': ['DEFAULT_VTL_URL'],
  '@zek/qiro-forms-ui': [
    'BASE_URL',
    'AUTH_HEADER',
    'FORMS_MOCK_MODE',
    'FORMS_USE_DEV_URI',
    'DEPOSIT_PAGE_LINK',
  ],
  '@zek/qiro-speedbumps-ui': [
    'NATIVE_MOBILE_BASE_URI',
    'NATIVE_MOBILE_AUTH_HEADER',
    'IS_NATIVE_MOBILE_DEV_URI',
    'BASE_URI_DEV',
  ],
  '@zek/qiro-mobile-ui': [
    'BASE_URL',
    'ASSETS_BASE_URL',
    'AUTH_HEADER',
    'COMAPNY_LOGO_URI',
    'FIRM_PAGE_LINK',
    'ACTIVITIES_URI',
    'ORDER_URI',
    'COMPANY_URI',
    'RESTRICTIONS_URI',
    'PLATFORM_SERVICES_URI',
    'TAX_SERVICE_URI',
    'ACTIONS_URI',
    'AGREEMENTS_URI',
    'GRANTS_URI',
    'PROPERTIES_URI',
    'VESTINGS_URI',
    'SHARES_URI',
    'ESPP_URI',
    'ESPP_ELECTIONS_URI',
    'ELECTIONS_URI',
    'TAX_ELECTIONS_URI',
    'OTHER_HOLDINGS_URI',
    'MARKET_URI',
    'PARTICIPANTS_URI',
    'ASSET_SUMMARY_URI',
    'FEES_URI',
  ],
  '@zek/qiro-transaction-ui': [
    'BASE_URL',
    'ASSETS_BASE_URL',
    'DEFAULT_TOKEN',
    'COMPANY_LOGO_URI',
    'PARTICIPANT_ACTION_SERVICE_URI',
    'TRANSACTION_SERVICE_URI',
    'ORDER_SERVICE_URI',
    'PARTICIPANTS_SERVICE_URI',
    'PROPERTIES_URI',
    'TAXES_URI',
    'COMPANY_SERVICE_URI',
    'PLATFORM_SERVICES_URI',
    'MARKET_SERVICE_URI',
  ],
  '@zek/qiro-awards-education-ui': [
    'CONTENT_SERVICE_URI',
    'VIDEO_PLAYER_URI',
    'TAG_MANAGER_URI',
    'TAG_MANAGER_STAGING_URI',
    'PRODUCTION_DOMAIN',
  ],
};

/** Hands the settings of these packages, as the environment has them, to what is built. */
export const defineSettings = (packages = Object.keys(BUILD_SETTINGS)) => ({
  __BUILD_SETTINGS__: JSON.stringify(
    Object.fromEntries(
      packages
        .flatMap((name) => BUILD_SETTINGS[name] ?? [])
        .flatMap((name) => (process.env[name] ? [[name, process.env[name]]] : [])),
    ),
  ),
});

/** What the development server, the tests and every build have in common. */
export const shared: UserConfig = {
  plugins: [react()],
  define: defineSettings(),
};
