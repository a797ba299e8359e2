import { Route, Routes } from 'react-router';
import { Spinner } from '#core/controls/Spinner.tsx';
import { Dashboard } from './dashboard/Dashboard.tsx';
import { PageFrame } from './frame/PageFrame.tsx';
import { later, useLaterParts } from './later.tsx';

const ArticlePage = later((parts) => parts.ArticlePage, Spinner);
const AwardTypePage = later((parts) => parts.AwardTypePage, Spinner);
const MostPopular = later((parts) => parts.MostPopular, Spinner);
const MyProgress = later((parts) => parts.MyProgress, Spinner);
const OwnList = later((parts) => parts.OwnList, Spinner);
const SearchResults = later((parts) => parts.SearchResults, Spinner);

/** The pages of the portal, in one frame that stays while they change. Other addresses show nothing. */
export function PortalRoutes() {
  useLaterParts();
  return (
    <Routes>
      <Route element={<PageFrame />}>
        <Route path="/" element={<Dashboard />} />
        <Route path="/myprogress" element={<MyProgress />} />
        <Route path="/awardtype/:id/:subCategoryId?" element={<AwardTypePage />} />
        <Route path="/awardtype/:id/:sectionId/:articleId" element={<ArticlePage />} />
        <Route path="/content">
          <Route index element={null} />
          <Route path="new/:awardTypeId" element={<OwnList key="new" list="new" />} />
          <Route path="favorites/:awardTypeId" element={<OwnList key="favorites" list="favorites" />} />
          <Route path="recents/:awardTypeId" element={<OwnList key="recents" list="recents" />} />
          <Route path="search/:query" element={<SearchResults />} />
          <Route path="mostpopular/:awardTypeId" element={<MostPopular />} />
        </Route>
      </Route>
    </Routes>
  );
}
