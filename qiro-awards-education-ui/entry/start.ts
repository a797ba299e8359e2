import { startPortal } from '#app/startPortal.ts';
import { createPortalStore } from '#app/store.ts';

export const store = createPortalStore();

/** Ends when all that the first page shows has come, or has failed. */
export const started = store.dispatch(startPortal());
