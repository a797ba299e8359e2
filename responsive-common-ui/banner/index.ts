export { BANNER_CONSTANTS, type BannerAppName } from './bannerConstants.ts';
export { PersistentBanner, type PersistentBannerProps } from './PersistentBanner.tsx';
export { PersistentBannerPreloader } from './PersistentBannerPreloader.tsx';
