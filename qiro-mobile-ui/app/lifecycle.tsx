/*
 * Ties the app to the shared lifecycle: which element it lives in, what to load at the start, what
 * to draw, and which store to clear.
 */
import { createLifecycle } from '@zek/responsive-common-ui/lifecycle';
import { MobileApp, preloadScreen } from './MobileApp.tsx';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';
import { mobileStore } from './store.ts';

export const {
  show: showApp,
  bootstrap,
  mount,
  unmount,
} = createLifecycle({
  elementId: () => 'mobile-ui',
  forget: mobileStore.clearStore,
  onStart: preloadScreen,
  // The boundary is outermost, so it also catches what the app's own providers and router throw.
  draw: () => (
    <RootErrorBoundary>
      <MobileApp />
    </RootErrorBoundary>
  ),
});
