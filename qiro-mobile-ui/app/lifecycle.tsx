import { createLifecycle } from '@zek/responsive-common-ui/lifecycle';
import { MobileApp } from './MobileApp.tsx';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';
import { preloadScreen } from './screens.ts';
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
  draw: () => (
    <RootErrorBoundary>
      <MobileApp />
    </RootErrorBoundary>
  ),
});
