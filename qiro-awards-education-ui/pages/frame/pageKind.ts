import { useLocation, useParams } from 'react-router';

export type PageKind = 'dashboard' | 'progress' | 'awardType' | 'article' | 'list';

/** What kind of page the address shows: the frame puts other parts around each. */
export function usePageKind(): PageKind {
  const { id, articleId } = useParams();
  const { pathname } = useLocation();
  if (articleId) return 'article';
  if (id) return 'awardType';
  if (pathname.startsWith('/content')) return 'list';
  return pathname === '/myprogress' ? 'progress' : 'dashboard';
}
