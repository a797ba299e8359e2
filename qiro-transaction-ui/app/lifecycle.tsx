import { ErrorBoundary } from '@zek/responsive-common-ui/error-boundary';
import { createLifecycle } from '@zek/responsive-common-ui/lifecycle';
import { line } from '#line';
import { firstScreenAt } from './flow.ts';
import { transactionStore } from './store.ts';
import { TransactionApp } from './TransactionApp.tsx';

const Failure = () => <div>This renders when a catastrophic error occurs</div>;

export const { bootstrap, mount, unmount } = createLifecycle({
  elementId: () => line.pageElement,
  forget: transactionStore.clearStore,
  onStart() {
    if (line.leavesLandingAtOnce && firstScreenAt() === 'landing') return;
    // The phone's Back leaves a step without closing the wizard. The phone app calls the first step "/pref": with
    // its own name from the start it is drawn once.
    window.history.pushState(null, '', window.location.hash === '#/pref' ? '#/' : null);
  },
  draw: () => (
    <ErrorBoundary Failure={Failure}>
      <TransactionApp />
    </ErrorBoundary>
  ),
});
