import { Route, Routes } from 'react-router';
import { ArticlePage } from './article/ArticlePage.tsx';
import { AwardTypePage } from './award-type/AwardTypePage.tsx';
import { Dashboard } from './dashboard/Dashboard.tsx';
import { PageFrame } from './frame/PageFrame.tsx';
import { Favourites } from './lists/Favourites.tsx';
import { MostPopular } from './lists/MostPopular.tsx';
import { NewArticles } from './lists/NewArticles.tsx';
import { Recents } from './lists/Recents.tsx';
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
        <Route path="new/:awardTypeId" element={<NewArticles />} />
        <Route path="favorites/:awardTypeId" element={<Favourites />} />
        <Route path="recents/:awardTypeId" element={<Recents />} />
        <Route path="search/:query" element={<SearchResults />} />
        <Route path="mostpopular/:awardTypeId" element={<MostPopular />} />
      </Route>
    </Route>
  </Routes>
);
