import { matchPath } from 'react-router';

/** The addresses that links may lead to, as the router reads them. */
export const paths = {
  dashboard: '/',
  progress: '/myprogress',
  awardType: '/awardtype/:id/:subCategoryId?',
  article: '/awardtype/:id/:sectionId/:articleId',
  newArticles: '/content/new/:awardTypeId',
  favorites: '/content/favorites/:awardTypeId',
  recents: '/content/recents/:awardTypeId',
  mostPopular: '/content/mostpopular/:awardTypeId',
  search: '/content/search/:query',
};

/** Whether an address of the portal, such as "/content/search/query?q=tax", has a page. */
export const hasPage = (address: string): boolean =>
  Object.values(paths).some((path) => matchPath(path, address.replace(/[?#].*/, '')));

/** Keeps the place of a missing segment. */
const NOWHERE = '-';

export type ListName = 'new' | 'favorites' | 'recents' | 'mostpopular';

/** The addresses of the portal's pages. A link to one is a plain `<a href={`#${routes.awardType(id)}`}>`. */
export const routes = {
  dashboard: '/',
  progress: '/myprogress',
  awardType: (id: string, subCategoryId?: string) => join('awardtype', id, subCategoryId),
  /** An article that was found may not say where it stands, and opens all the same. */
  article: ({ awardTypeId, sectionId, id }: Record<'awardTypeId' | 'sectionId' | 'id', string>) =>
    join('awardtype', awardTypeId || NOWHERE, sectionId || NOWHERE, id),
  /** A list of the articles of one award type, or of "all". */
  list: (list: ListName, awardTypeId = 'all') => join('content', list, awardTypeId),
  search: (text: string) => `/content/search/query?q=${encode(text)}`,
  tag: (tag: string) => `/content/search/tags?tags=${encode(tag)}`,
};

/** A text that was cut may end with half an emoji, which no address can hold. */
const encode = (text: string) => encodeURIComponent(text.replace(/\p{Surrogate}/gu, '\ufffd'));

const join = (...segments: (string | undefined)[]) =>
  segments.map((segment) => (segment ? `/${encode(segment)}` : '')).join('');
