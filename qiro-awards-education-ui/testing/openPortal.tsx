import { type StandInPhone, standIn } from '@zek/dev/testing';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Route, Routes } from 'react-router';
import { onTestFinished } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Portal } from '#app/Portal.tsx';
import { startPortal } from '#app/startPortal.ts';
import { createPortalStore } from '#app/store.ts';
import { disconnect } from '#core/requests/client.ts';
import type { PortalStore } from '#core/state.ts';
import { current, isPhone, type Line, startLine } from '#line';

interface Situation {
  participant?: Parameters<typeof standIn>[0];
  line?: Line;
  /** A screen of 1280 pixels, which makes a desktop page of builds that know one. */
  isWide?: boolean;
  /** Changes storage, or what the services answer to the first requests. */
  prepare?: (phone: StandInPhone) => void;
  /** Shows in place of the page. */
  part?: ReactNode;
}

/** Starts the portal at an address, and gives the phone and the portal's store once it has started or failed. */
export async function openPortal(
  route = '/',
  { participant, line = current, isWide = false, prepare, part }: Situation = {},
) {
  const phone = standIn(participant);
  sessionStorage.setItem('qiro.kc.aembaseurl', '/education-content/sample');
  prepare?.(phone);
  if (isWide) await page.viewport(1280, 900);
  startLine(line);
  window.location.hash = route;

  const store = createPortalStore();
  const started = store.dispatch(startPortal());
  // A page only ever shows with what the start has fetched.
  if (part) await started;
  const screen = await render(part ? <Part store={store}>{part}</Part> : <Portal store={store} />);
  onTestFinished(async () => {
    await screen.unmount();
    window.location.hash = '';
    disconnect();
    await page.viewport(390, 844);
    startLine(current);
  });
  await started;
  return { phone, store, screen };
}

const paths = ['/', '/awardtype/:id/:subCategoryId?', '/awardtype/:id/:sectionId/:articleId', '*'];

/** One part as it stands in any page. */
const Part = ({ store, children }: { store: PortalStore; children: ReactNode }) => (
  <Provider store={store}>
    <HashRouter>
      <div data-screen={isPhone ? 'phone' : 'wide'}>
        <Routes>
          {paths.map((path) => (
            <Route key={path} path={path} element={children} />
          ))}
        </Routes>
      </div>
    </HashRouter>
  </Provider>
);
