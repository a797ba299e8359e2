/*
 * Resolves the ids in the route to an award type and what to show of it, or redirects when they
 * lead nowhere. AwardTypePage does the resolving and passes complete data to AwardTypeContent,
 * which reports the page view and renders it. Redirects can follow one another: an unknown
 * sub-category leads to the award type, and from there to its first sub-category if the award type
 * has no sections itself.
 */
import { Navigate, useParams } from 'react-router';
import { usePageView } from '#core/analytics/usePageView.ts';
import { type ListedAwardType, selectAwardTypes } from '#core/content/listedArticles.ts';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { isPhone } from '#line';
import { QuickTour } from '../quick-tour/QuickTour.tsx';
import { ContentStream } from './ContentStream.tsx';
import { type ShownSections, shownSections } from './shownSections.ts';
import { UpNext } from './UpNext.tsx';

/** The articles of an award type, or of one of its sub-categories, by section. */
export function AwardTypePage() {
  const { id, subCategoryId } = useParams();
  const awardType = useAppSelector(selectAwardTypes).find((each) => each.id === id);
  // An old link may name what the dashboard no longer has.
  if (!awardType) return <Navigate to={routes.dashboard} replace />;

  const [firstSubCategory] = awardType.subCategories;
  // Without sections of its own, the page of the award type itself would be empty.
  if (!subCategoryId && firstSubCategory && awardType.sections.length === 0)
    return <Navigate to={routes.awardType(awardType.id, firstSubCategory.id)} replace />;

  // The result is undefined just for an unknown sub-category, as the award type itself was found
  // above.
  const shown = shownSections(awardType, subCategoryId);
  if (!shown) return <Navigate to={routes.awardType(awardType.id)} replace />;
  // The page view hook sits in this child, so an address that is redirected never reports itself.
  return <AwardTypeContent awardType={awardType} subCategoryId={subCategoryId} shown={shown} />;
}

interface AwardTypeContentProps {
  awardType: ListedAwardType;
  subCategoryId: string | undefined;
  shown: ShownSections;
}

function AwardTypeContent({ awardType, subCategoryId, shown }: AwardTypeContentProps) {
  const { id, name, htmlContent, subCategories } = awardType;
  usePageView(
    {
      pageType: 'Award Type',
      pageTitle: name,
      awardTypeId: id,
      awardTypeName: name,
      subCategory1: name,
      subCategoryId,
      currentSubCat: subCategories.length > 0 ? shown.heading : '',
    },
    id,
  );
  // The keys change with the sub-category, so title, slider and quick tour are mounted afresh
  // instead of keeping the state of the previous page. ContentStream goes without, as its sections
  // are keyed by their own ids.
  return (
    <>
      {isPhone && (
        <PageTitle key={`title ${id} ${subCategoryId}`} isUnseen>
          {shown.heading}
        </PageTitle>
      )}
      <UpNext key={`${id} ${subCategoryId}`} heading={shown.heading} articles={shown.upNext} />
      <ContentStream awardTypeId={id} subCategoryId={subCategoryId} sections={shown.sections} />
      <QuickTour key={`tour ${id} ${subCategoryId}`} page={{ title: shown.heading, htmlContent }} />
    </>
  );
}
