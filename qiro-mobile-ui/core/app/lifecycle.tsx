/*
 * Hands the app to the shared lifecycle, which gets the element's id, a way to clear the store and
 * the tree to draw.
 */
import { createLifecycle } from '@zek/responsive-common-ui/lifecycle';
import { mobileStore } from '#core/store/mobileStore.ts';
import { MobileApp, preloadScreen } from './MobileApp.tsx';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';

export const {
  show: showApp,
  bootstrap,
  mount,
  unmount,
} = createLifecycle({
  elementId: () => 'mobile-ui',
  forget: mobileStore.clearStore,
  onStart: preloadScreen,
  // The boundary encloses `MobileApp` with its providers, so their drawing errors are caught too.
  draw: () => (
    <RootErrorBoundary>
      <MobileApp />
    </RootErrorBoundary>
  ),
});
