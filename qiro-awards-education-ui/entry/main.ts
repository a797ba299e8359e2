import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { sayWhile } from '@zek/responsive-common-ui/status';
import { loadTagManager } from '#core/analytics/loadTagManager.ts';
import { line } from '#line';
import { started, store } from './start.ts';

// The first request is on its way while the rest of the portal is loaded.
const portal = import('#app/showPortal.tsx');

document.title = line.title;
loadTagManager();
const drawn = new Promise((resolve) =>
  showWithData(started, async () => resolve((await portal).showPortal(store))),
);
// In the words of index.html.
sayWhile(drawn, '');
