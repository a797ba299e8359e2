import { standIn } from '@zek/dev/testing';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { onTestFinished } from 'vitest';
import { render } from 'vitest-browser-react';
import '#core/app/portal.css';
import { startPortal } from '#core/app/startPortal.ts';
import { createPortalStore } from '#core/app/store.ts';
import { disconnect } from '#core/requests/connection.ts';
import { current, type Line, startLine } from '#line';

interface Opening {
  participant?: Parameters<typeof standIn>[0];
  route?: string;
  line?: Line;
}

/** Draws a part of the portal as it stands in it after its start, with the phone app and the services around. */
export async function renderInPortal(content: ReactNode, opening: Opening = {}) {
  const { participant, route = '/', line = current } = opening;
  const phone = standIn(participant);
  sessionStorage.setItem('qiro.kc.aembaseurl', '/education-content/sample');
  location.hash = route;
  startLine(line);
  onTestFinished(() => {
    startLine(current);
    disconnect();
    location.hash = '';
  });
  const store = createPortalStore();
  await store.dispatch(startPortal());
  const screen = await render(
    <Provider store={store}>
      <HashRouter>{content}</HashRouter>
    </Provider>,
  );
  return { phone, store, screen };
}
