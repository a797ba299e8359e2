type Values = Record<string, unknown>;

interface Search {
  attributes: Values;
  queryParameters: string | readonly [];
  lastSearch: { attributes: Values; queryParameters: string | readonly [] };
}

/** What the tag manager reads whenever the portal runs one of its rules. */
export interface DataLayer {
  root?: Values & { pageInstanceID: string };
  page: { pageInfo: Values; category: Values; attributes: Values };
  userInfo: Values;
  search: Search;
  media: { mediaInfo: Values; attributes: Values };
  event: unknown;
}

/** What the portal uses of the tag manager's script, once it has run. */
export interface TagManager {
  track: (rule: string) => void;
  pageBottom?: () => void;
  getVisitorId: () => { getMarketingCloudVisitorID: () => string; cookieName: string };
  cookie: { get: (name: string) => string | undefined };
}

declare global {
  interface Window {
    digitalData?: DataLayer;
    _satellite?: TagManager;
  }
}

export const createDataLayer = (): DataLayer => ({
  page: { pageInfo: {}, category: {}, attributes: {} },
  userInfo: {},
  search: { attributes: {}, queryParameters: '', lastSearch: { attributes: {}, queryParameters: '' } },
  media: { mediaInfo: {}, attributes: {} },
  event: [],
});
