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
    // Gives the phone's Back an entry to leave, without which it would close the wizard. The phone app opens the
    // first step as "/pref": renamed here, it is not drawn a second time for a redirect.
    window.history.pushState(null, '', window.location.hash === '#/pref' ? '#/' : null);
  },
  draw: () => (
    <ErrorBoundary Failure={Failure}>
      <TransactionApp />
    </ErrorBoundary>
  ),
});
