import { createAction, type UnknownAction } from '@reduxjs/toolkit';

interface ErrorRow {
  /** Closing the message leads back to the page before. */
  leadsBack: boolean;
  /** Nothing else shows beside the message; otherwise the page stays. */
  hidesPage: boolean;
}

/** What can go wrong, by the key of its message. */
export const portalErrors = {
  'error.default': { leadsBack: false, hidesPage: true },
  'error.article.notfound': { leadsBack: true, hidesPage: true },
  'error.article.notloaded': { leadsBack: true, hidesPage: true },
  'error.searchfailed': { leadsBack: true, hidesPage: true },
  'error.favorites.notfavorited': { leadsBack: false, hidesPage: false },
  'error.favorites.notunfavorited': { leadsBack: false, hidesPage: false },
} satisfies Record<string, ErrorRow>;

export type PortalError = keyof typeof portalErrors;

export const newError = createAction<PortalError>('NEW_ERROR');
export const hideError = createAction('HIDE_ERROR');

/** The error whose message shows. A newer one takes its place. */
export function error(state: PortalError | null = null, action: UnknownAction): PortalError | null {
  if (newError.match(action)) return action.payload;
  return hideError.match(action) ? null : state;
}
