/** The places at which the banner is shown; analytics call the mobile app's tabs by these names. */
export const BANNER_CONSTANTS = {
  APP_NAMES: { ACTIVITY: 'activity', HOLDINGS: 'holdings', DEFAULT: 'default', TRANSACTION: 'transaction' },
} as const;

export type BannerAppName = (typeof BANNER_CONSTANTS.APP_NAMES)[keyof typeof BANNER_CONSTANTS.APP_NAMES];
