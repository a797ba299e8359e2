import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { onTestFinished } from 'vitest';
import { render } from 'vitest-browser-react';
import '#app/globalStyle.css';
import { mobileStore } from '#app/store.ts';

/**
 * Shows one element as it stands in the app: with its store, texts, style and address. The test may fill the
 * store before; afterwards store and address are empty again.
 */
export function renderScreen(element: ReactElement, route = '') {
  window.location.hash = route;
  onTestFinished(() => {
    window.location.hash = '';
    mobileStore.clearStore();
  });
  return render(element, {
    wrapper: ({ children }) => (
      <Provider store={mobileStore.getStore()}>
        <HashRouter>{children}</HashRouter>
      </Provider>
    ),
  });
}
