import { Analytics } from '@zek/adobe-analytics';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { LinkSender } from '@zek/responsive-common-ui/link-sender';
import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import { StatusRegion } from '@zek/responsive-common-ui/status';
import { Provider } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { handleAnalyticsEvent } from '#core/analytics/analytics.ts';
import { guarded } from '#core/errors/Guarded.tsx';
import { APP_NAME } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { HoldingsRoot } from '../holdings-activity/holdings/HoldingsRoot.tsx';
import { GlobalStyle } from './GlobalStyle.tsx';
import { mobileStore } from './store.ts';

const Activity = onDemand(async () =>
  guarded((await import('../holdings-activity/activity/ActivityRoot.tsx')).default),
);

/**
 * The screens that load when they show, by the first part of their addresses. Where their code cannot be loaded,
 * nothing of the app is there yet: its error view says so.
 */
const screens = new Map([
  ['activity', Activity],
  ['wizard', onDemand(async () => guarded((await import('../wizards/WizardRoutes.tsx')).WizardRoutes))],
  ['form', onDemand(async () => guarded((await import('../wizards/WizardRoutes.tsx')).FormRoutes))],
]);

/** The phone has a tab for each. */
const besideHoldings = [Activity];

const Holdings = guarded(() => {
  useLoadAhead(besideHoldings);
  return <HoldingsRoot />;
});

/** Starts to load the code of the screen that the page's address names. */
export function preloadScreen(): void {
  const [, name] = window.location.hash.split('/');
  screens.get(name || 'activity')?.preload();
}

/** The mobile app: everything that the phone app shows of holdings, activity, wizards and forms. */
export function MobileApp() {
  return (
    <LinkSender value={APP_NAME}>
      <GlobalStyle />
      <StatusRegion
        loading={t('common.status.loading')}
        loaded={t('common.status.loaded')}
        corrected={t('common.status.corrected')}
      />
      <Analytics analyticsHandler={handleAnalyticsEvent} />
      <Provider store={mobileStore.getStore()}>
        <HashRouter>
          <main data-version={line.version} onClickCapture={stopSecondTap}>
            <Routes>
              <Route path="/holdings/*" element={<Holdings />} />
              {[...screens].map(([name, Screen]) => (
                <Route key={name} path={`/${name}/*`} element={<Screen />} />
              ))}
              <Route path="/" element={<Navigate to="/activity" replace />} />
            </Routes>
          </main>
        </HashRouter>
      </Provider>
    </LinkSender>
  );
}
