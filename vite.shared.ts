import react from '@vitejs/plugin-react';
import type { UserConfig } from 'vite';

/** Settings that a deployment may give to a build through its environment. */
const BUILD_SETTINGS = [
  'MOCK_MODE',
  'FORMS_MOCK_MODE',
  'FORMS_USE_DEV_URI',
  'BASE_URL',
  'ASSETS_BASE_URL',
  'AUTH_HEADER',
  'DEFAULT_TOKEN',
  'COMAPNY_LOGO_URI',
  'FIRM_PAGE_LINK',
  'DEPOSIT_PAGE_LINK',
  'IS_PAYLOAD_STRINGIFY',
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
  'NATIVE_MOBILE_BASE_URI',
  'NATIVE_MOBILE_AUTH_HEADER',
  'IS_NATIVE_MOBILE_DEV_URI',
  'BASE_URI_DEV',
  'PARTICIPANT_ACTION_SERVICE_URI',
  'TRANSACTION_SERVICE_URI',
  'ORDER_SERVICE_URI',
  'PARTICIPANTS_SERVICE_URI',
  'TAXES_URI',
  'COMPANY_SERVICE_URI',
  'MARKET_SERVICE_URI',
  'COMPANY_LOGO_URI',
  'DEFAULT_VTL_URL',
  'VIDEO_PLAYER_URI',
  'TAG_MANAGER_URI',
  'TAG_MANAGER_STAGING_URI',
  'PRODUCTION_DOMAIN',
  'CONTENT_SERVICE_URI',
];

/** What the development server, the tests and every build have in common. */
export const shared: UserConfig = {
  plugins: [react()],
  define: {
    __BUILD_SETTINGS__: JSON.stringify(
      Object.fromEntries(
        BUILD_SETTINGS.flatMap((name) => (process.env[name] ? [[name, process.env[name]]] : [])),
      ),
    ),
  },
};
