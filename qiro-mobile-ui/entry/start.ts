import { mobileStore } from '#app/store.ts';
import { loadActivity } from '../holdings-activity/activity/activityData.ts';
import { loadHoldings } from '../holdings-activity/holdings/holdingsData.ts';

const { hash } = location;
const { dispatch } = mobileStore.getStore();

/** Ends when all that the holdings show has come, or has failed. Elsewhere there is nothing to wait for. */
export const started = hash.startsWith('#/holdings') ? dispatch(loadHoldings()) : Promise.resolve();

// An address without a route leads there, too.
if (hash.startsWith('#/activity') || ['', '#/'].includes(hash)) dispatch(loadActivity(hash));
if (hash.startsWith('#/wizard'))
  import('../wizards/loadElection.ts')
    .then(({ loadElection }) => dispatch(loadElection(hash)))
    .catch(() => {});
