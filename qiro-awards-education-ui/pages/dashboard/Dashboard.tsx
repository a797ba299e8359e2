/*
 * Composes the first page from store data: a recommended article, the featured stream and the
 * quick tour. On a phone it adds chips that narrow the stream to one award type, and the saved and
 * read lists. The chosen id is state here, because the chips, the count of new articles and the
 * stream all depend on it.
 */
import { useState } from 'react';
import { usePageView } from '#core/analytics/usePageView.ts';
import { selectAwardTypes, selectRecommended } from '#core/content/listedArticles.ts';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { useAppSelector } from '#core/state.ts';
import { isPhone } from '#line';
import { SavedAndRead } from '../lists/SavedAndRead.tsx';
import { QuickTour } from '../quick-tour/QuickTour.tsx';
import { AwardTypeChips } from './AwardTypeChips.tsx';
import { FeaturedStream } from './FeaturedStream.tsx';
import { RecommendedArticle } from './RecommendedArticle.tsx';

/** The portal's first page: what is recommended, and what each award type features. */
export function Dashboard() {
  const awardTypes = useAppSelector(selectAwardTypes);
  // An empty list leaves this undefined, and the block is left out.
  const [recommended] = useAppSelector(selectRecommended);
  // The initial value counts on the first render alone, so the award types should be in the store
  // by then. Otherwise no chip is active and a phone shows no stream.
  const [active, setActive] = useState(awardTypes[0]?.id ?? '');
  const shown = isPhone ? awardTypes.filter(({ id }) => id === active) : awardTypes;
  // On a phone this counts the new articles of the active award type, not of all of them.
  const newOnes = shown.flatMap(({ allArticles }) => allArticles).filter(({ flag }) => flag === 'new');
  const name = useAppSelector(({ dashboard }) => dashboard?.name);
  usePageView({ pageType: 'Dashboard', pageTitle: name });

  return (
    <>
      {isPhone && <PageTitle isUnseen>{name}</PageTitle>}
      {recommended && <RecommendedArticle article={recommended} />}
      {isPhone && (
        <SectionBlock heading="Product type" headerLabel={`${newOnes.length} new`}>
          <AwardTypeChips awardTypes={awardTypes} active={active} onChoose={setActive} />
        </SectionBlock>
      )}
      <FeaturedStream awardTypes={shown} />
      {isPhone && <SavedAndRead />}
      <QuickTour />
    </>
  );
}
