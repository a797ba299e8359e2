/*
 * Maps addresses to pages, all inside one layout route that draws the frame. The dashboard is
 * imported directly, while the other pages come through `laterPage`. Parameter names matter beyond
 * the pages: teasers read `id` and `articleId` from the route to decide what a click report says,
 * so renaming them here changes the reports.
 */
import { Route, Routes } from 'react-router';
import { Dashboard } from './dashboard/Dashboard.tsx';
import { PageFrame } from './frame/PageFrame.tsx';
import { laterPage, useLaterParts } from './later.tsx';

/**
 * Each wrapper is made once, at module level; made during a render, it would be a new component
 * type each time and lose its state.
 */
const ArticlePage = laterPage((parts) => parts.ArticlePage);
const AwardTypePage = laterPage((parts) => parts.AwardTypePage);
const MostPopular = laterPage((parts) => parts.MostPopular);
const MyProgress = laterPage((parts) => parts.MyProgress);
const OwnList = laterPage((parts) => parts.OwnList);
const SearchResults = laterPage((parts) => parts.SearchResults);

/** The pages of the portal, in one frame that stays while they change. Other addresses show nothing. */
export function PortalRoutes() {
  useLaterParts();
  // An award type takes one or two segments, and a third leads to the article page. The three own
  // lists share a component, so their differing keys make React start afresh when one list
  // replaces another.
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
