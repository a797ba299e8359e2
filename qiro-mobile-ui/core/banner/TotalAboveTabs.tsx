import { PersistentBannerPreloader } from '@zek/responsive-common-ui/banner';
import { loadScreen } from '#core/general/loadScreen.tsx';

/** The banner with the total value, as both tabs show it. */
export const TotalAboveTabs = loadScreen(
  async () => (await import('./SummaryTotal.tsx')).SummaryTotal,
  () => <PersistentBannerPreloader showTotal />,
);
