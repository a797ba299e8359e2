import { Route, Routes } from 'react-router';
import { ArticlePage } from './article/ArticlePage.tsx';
import { AwardTypePage } from './award-type/AwardTypePage.tsx';
import { Dashboard } from './dashboard/Dashboard.tsx';
import { PageFrame } from './frame/PageFrame.tsx';
import { MostPopular } from './lists/MostPopular.tsx';
import { OwnList } from './lists/OwnList.tsx';
import { MyProgress } from './progress/MyProgress.tsx';
import { SearchResults } from './search/SearchResults.tsx';

/** The pages of the portal, in one frame that stays while they change. Other addresses show nothing. */
export const PortalRoutes = () => (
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
