import { standIn } from '@zek/dev/testing';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Route, Routes } from 'react-router';
import { onTestFinished } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '#core/app/portal.css';
import { startPortal } from '#core/app/startPortal.ts';
import { createPortalStore } from '#core/app/store.ts';
import { disconnect } from '#core/requests/connection.ts';
import { current, isPhone, type Line, startLine } from '#line';

interface Opening {
  participant?: Parameters<typeof standIn>[0];
  /**
   * The address behind the hash. "/awardtype/RSA/basics/rsa-accept" gives the content the
   * parameters `id`, `sectionId` and `articleId`.
   */
  route?: string;
  line?: Line;
  /** A screen of 1280 pixels, which makes a desktop page of builds that know one. */
  isWide?: boolean;
}

/** Draws one part of the portal as it stands there after the start, with the phone app and the services around. */
export async function renderInPortal(content: ReactNode, opening: Opening = {}) {
  const { participant, route = '/', line = current, isWide = false } = opening;
  const phone = standIn(participant);
  sessionStorage.setItem('qiro.kc.aembaseurl', '/education-content/sample');
  if (isWide) await page.viewport(1280, 900);
  startLine(line);
  location.hash = route;
  // Registered before the start, so that a start that throws is cleaned up as well. Address, view
  // size and line outlive a test and would otherwise leak into the next one.
  onTestFinished(async () => {
    disconnect();
    location.hash = '';
    await page.viewport(390, 844);
    startLine(current);
  });
  const store = createPortalStore();
  await store.dispatch(startPortal());
  const screen = await render(
    <Provider store={store}>
      <HashRouter>
        <Routes>
          {['/', '/awardtype/:id/:subCategoryId?', '/awardtype/:id/:sectionId/:articleId', '*'].map(
            (path) => (
              <Route key={path} path={path} element={content} />
            ),
          )}
        </Routes>
      </HashRouter>
    </Provider>,
    { wrapper: ({ children }) => <div data-screen={isPhone ? 'phone' : 'wide'}>{children}</div> },
  );
  return { phone, store, screen };
}
