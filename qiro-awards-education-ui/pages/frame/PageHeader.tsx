/*
 * Draws the parts above a page from three facts: the kind of page, whether the line is for phones,
 * and the award type that the id in the address finds in the dashboard. The frame table decides on
 * title and progress, while the sub-categories need an award type that has some.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useParams } from 'react-router';
import { useAppSelector } from '#core/state.ts';
import { isPhone } from '#line';
import { ProgressBar } from '../progress/ProgressBar.tsx';
import { SearchBar } from '../search/SearchBar.tsx';
import { MainNavigation } from './MainNavigation.tsx';
import { frames, type PageKind } from './pageKinds.ts';
import { SubCategoryNav } from './SubCategoryNav.tsx';
import { TitleBar } from './TitleBar.tsx';

/** Stands above the dashboard, and on a desktop page above every page. */
export function PageHeader({ kind }: { kind: PageKind }) {
  const { id } = useParams();
  // Stays undefined where the address has no id or an unknown one, and then no sub-categories
  // show. The selector hands out the object of the store itself, so a render without a change
  // there gets the same one.
  const awardType = useAppSelector(({ dashboard }) => dashboard?.awardTypes.find((each) => each.id === id));
  const { hasTitle, hasProgress } = frames[kind];
  return (
    <header className={classes('grid-header', hasProgress && 'grid-header--progressBar')}>
      {!isPhone && <MainNavigation />}
      {isPhone ? <SearchBar /> : hasTitle && <TitleBar kind={kind} />}
      {hasProgress && <ProgressBar />}
      {kind === 'awardType' && awardType && awardType.subCategories.length > 0 && (
        <SubCategoryNav key={awardType.id} awardType={awardType} />
      )}
    </header>
  );
}
