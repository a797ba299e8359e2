import './frame.css';
import { ErrorBoundary } from '@zek/responsive-common-ui/error-boundary';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Outlet, useLocation } from 'react-router';
import { updateReferral } from '#core/analytics/analytics.ts';
import { BackToTop } from '#core/controls/BackToTop.tsx';
import { ErrorBox } from '#core/controls/ErrorBox.tsx';
import { Spinner } from '#core/controls/Spinner.tsx';
import { hideError, portalErrors } from '#core/errors/portalError.ts';
import { useAppSelector, useAppStore } from '#core/state.ts';
import { isPhone, line } from '#line';
import { DisclosuresLink } from './DisclosuresLink.tsx';
import { PageHeader } from './PageHeader.tsx';
import { frames, type PageKind } from './pageKinds.ts';
import { RightRail } from './RightRail.tsx';
import { UnshownPage } from './UnshownPage.tsx';
import { useStartAtTop } from './useStartAtTop.ts';

/** What stands around every page, from the portal's start on. */
export function PageFrame({ kind }: { kind: PageKind }) {
  const previousPath = usePreviousPath();
  useStartAtTop();
  useErrorOfPage();
  const error = useAppSelector((state) => state.error);
  const isLoaded = useAppSelector(({ dashboard }) => dashboard !== null);
  const hidesPage = error !== null && portalErrors[error].hidesPage;

  return (
    <div
      data-version={line.marksWholePortal ? line.version : undefined}
      data-screen={isPhone ? 'phone' : 'wide'}
    >
      {!isLoaded && !error && <Spinner />}
      {isLoaded && !hidesPage && <FramedPage kind={kind} />}
      {error && <ErrorBox error={error} previousPath={previousPath} />}
    </div>
  );
}

/** The page that the participant came from. Reports name its path. */
function usePreviousPath(): string {
  const { pathname, search } = useLocation();
  const here = { pathname, search };
  const [{ current, previous }, setPaths] = useState({
    current: here,
    previous: { pathname: '/', search: '' },
  });
  // A search for other words is the same page: one comes back to the latest.
  if (pathname !== current.pathname) setPaths({ current: here, previous: current });
  else if (search !== current.search) setPaths({ current: here, previous });
  // Pages report themselves in later effects.
  useLayoutEffect(() => updateReferral(previous.pathname), [previous.pathname]);
  return previous.pathname + previous.search;
}

/** A message goes with its page, also where the participant leaves by the phone's own ways. */
function useErrorOfPage(): void {
  const store = useAppStore();
  const { pathname, search } = useLocation();
  const leave = useEffectEvent((_address: string) => {
    const { error, dashboard } = store.getState();
    // Without a dashboard, no address has a page.
    if (error && dashboard) store.dispatch(hideError());
  });
  const address = pathname + search;
  // The next page raises its own errors in later effects.
  useLayoutEffect(() => () => leave(address), [address]);
}

function FramedPage({ kind }: { kind: PageKind }) {
  const { hasProgress, hasRail, hasAdvisor } = frames[kind];
  return (
    <div data-version={line.marksWholePortal ? undefined : line.version}>
      {(hasProgress || !isPhone) && <PageHeader kind={kind} />}
      <div className="grid-main">
        <div className="grid-mainWrapper">
          {/* No page changes the width of its content: the modifier stays empty. */}
          <main className="grid-content grid-content--">
            <ErrorBoundary Failure={UnshownPage}>
              <Outlet />
            </ErrorBoundary>
          </main>
          {!isPhone && hasRail && <RightRail hasAdvisor={hasAdvisor} />}
        </div>
        <BackToTop />
        {isPhone && <DisclosuresLink />}
      </div>
    </div>
  );
}
