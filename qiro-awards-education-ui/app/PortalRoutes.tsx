import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import type { ComponentType } from 'react';
import { Route, Routes } from 'react-router';
import { paths } from '#core/routes.ts';
import { Dashboard } from '../pages/dashboard/Dashboard.tsx';
import { PageFrame } from '../pages/frame/PageFrame.tsx';
import type { PageKind } from '../pages/frame/pageKinds.ts';
import { laterPage, loadedAhead } from '../pages/later.tsx';

const OwnList = laterPage((parts) => parts.OwnList);

interface PortalPage {
  path: string;
  /** What the frame draws around it. */
  kind: PageKind;
  Page: ComponentType;
}

/** Every page of the portal. Other addresses show nothing. */
const pages: readonly PortalPage[] = [
  { path: paths.dashboard, kind: 'dashboard', Page: Dashboard },
  { path: paths.progress, kind: 'progress', Page: laterPage((parts) => parts.MyProgress) },
  {
    path: paths.awardType,
    kind: 'awardType',
    Page: laterPage((parts) => parts.AwardTypePage),
  },
  {
    path: paths.article,
    kind: 'article',
    Page: laterPage((parts) => parts.ArticlePage),
  },
  { path: '/content', kind: 'list', Page: () => null },
  { path: paths.newArticles, kind: 'list', Page: () => <OwnList list="new" /> },
  { path: paths.favorites, kind: 'list', Page: () => <OwnList list="favorites" /> },
  { path: paths.recents, kind: 'list', Page: () => <OwnList list="recents" /> },
  {
    path: paths.mostPopular,
    kind: 'list',
    Page: laterPage((parts) => parts.MostPopular),
  },
  { path: paths.search, kind: 'list', Page: laterPage((parts) => parts.SearchResults) },
];

/** The page of the address, in one frame that stays while pages change. */
export function PortalRoutes() {
  useLoadAhead(loadedAhead);
  return (
    <Routes>
      {pages.map(({ path, kind, Page }) => (
        <Route key={path} element={<PageFrame kind={kind} />}>
          <Route path={path} element={<Page />} />
        </Route>
      ))}
    </Routes>
  );
}
