/*
 * Sets the title, dispatches startPortal to a new store and loads the tag manager, then hands the
 * started work to showWithData with a callback that renders Portal on that same store.
 */
import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { createRoot } from 'react-dom/client';
import { loadTagManager } from '#core/analytics/loadTagManager.ts';
import { Portal } from '#core/app/Portal.tsx';
import { startPortal } from '#core/app/startPortal.ts';
import { createPortalStore } from '#core/app/store.ts';
import { line } from '#line';

document.title = line.title;
const store = createPortalStore();
const started = store.dispatch(startPortal());
loadTagManager();
showWithData(started, () => {
  const element = document.getElementById('qirova-kc-ui');
  if (element) createRoot(element).render(<Portal store={store} />);
});
