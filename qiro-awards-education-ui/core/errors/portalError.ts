import { createAction, type UnknownAction } from '@reduxjs/toolkit';

interface ErrorRow {
  /** Closing the message leads back to the page before. */
  leadsBack: boolean;
  /** Nothing else shows beside the message; otherwise the page stays. */
  hidesPage: boolean;
  /** What reports call it. */
  report: { eventAction: string; eventName: string };
}

/** What can go wrong, by the key of its message. */
export const portalErrors = {
  'error.default': {
    leadsBack: false,
    hidesPage: true,
    report: { eventAction: 'initial_load', eventName: 'error.initialload' },
  },
  'error.article.notfound': {
    leadsBack: true,
    hidesPage: true,
    report: { eventAction: 'initial_load', eventName: '404' },
  },
  'error.article.notloaded': {
    leadsBack: true,
    hidesPage: true,
    report: { eventAction: 'article_loading_error', eventName: 'error.article.notloaded' },
  },
  'error.searchfailed': {
    leadsBack: true,
    hidesPage: true,
    report: { eventAction: 'search_error', eventName: 'error.searchfailed' },
  },
  'error.favorites.notfavorited': {
    leadsBack: false,
    hidesPage: false,
    report: { eventAction: 'favoriting_error', eventName: 'error.favorites.notfavorited' },
  },
  'error.favorites.notunfavorited': {
    leadsBack: false,
    hidesPage: false,
    report: { eventAction: 'unfavoriting_error', eventName: 'error.favorites.notunfavorited' },
  },
} satisfies Record<string, ErrorRow>;

export type PortalError = keyof typeof portalErrors;

export const newError = createAction<PortalError>('NEW_ERROR');
export const hideError = createAction('HIDE_ERROR');

/** The error whose message shows. A newer one takes its place. */
export function error(state: PortalError | null = null, action: UnknownAction): PortalError | null {
  if (newError.match(action)) return action.payload;
  return hideError.match(action) ? null : state;
}
