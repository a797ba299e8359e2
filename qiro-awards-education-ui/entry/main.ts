import { showWithData } from '@zek/responsive-common-ui/show-with-data';
import { loadTagManager } from '#core/analytics/loadTagManager.ts';
import { line } from '#line';
import { started, store } from './start.ts';

// The first request is on its way while the rest of the portal is loaded.
const portal = import('#app/showPortal.tsx');

document.title = line.title;
loadTagManager();
showWithData(started, async () => (await portal).showPortal(store));
