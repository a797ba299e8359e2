/*
 * Renders a block per award type, with a heading link to its page. Wide screens put the featured
 * article beside the quick tour, while phones stack it over a growing list of the other articles.
 * How far that list has grown is state of the phone variant. Blocks are keyed by award type, so
 * choosing another one on the dashboard starts its list small again.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { articleRows } from '#core/content/articleRows.ts';
import type { ListedAwardType } from '#core/content/listedArticles.ts';
import { routes } from '#core/routes.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { ShowMoreButton } from '#core/sections/ShowMoreButton.tsx';
import { useFocusOnMore } from '#core/sections/useFocusOnMore.ts';
import { QuickTourTeaser } from '#core/teaser/QuickTourTeaser.tsx';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';

/** What is featured in each of the given award types. */
export function FeaturedStream({ awardTypes }: { awardTypes: readonly ListedAwardType[] }) {
  const t = useTexts();
  const navigate = useNavigate();
  return awardTypes.map((awardType, index) => {
    const { id, name, subCategories } = awardType;
    const headingLink = {
      text: fillPlaceholders(t('featured.dashboard.link.label'), { 0: name }),
      onFollow: () => {
        window.scrollTo(0, 0);
        // Without sub-categories the second argument is undefined, and the route is that of the
        // award type itself.
        navigate(routes.awardType(id, subCategories[0]?.id));
      },
    };
    return (
      <SectionBlock key={id} heading={name} index={index} headingLink={headingLink}>
        {isPhone ? <FeaturedOnPhone awardType={awardType} /> : <FeaturedOnDesktop awardType={awardType} />}
      </SectionBlock>
    );
  });
}

/** The featured article beside the quick tour, for award types that have one. */
function FeaturedOnDesktop({ awardType }: { awardType: ListedAwardType }) {
  const t = useTexts();
  const { featured, disabledQuicktour } = awardType;
  // True as soon as one of the two teasers is missing, so the remaining one does not share the
  // row.
  const isAlone = disabledQuicktour || !featured;
  return (
    <div className={classes('teaser__grid teaser__grid--featured', isAlone && 'teaser__grid--noFlex')}>
      {!disabledQuicktour && (
        <div className="teaser__grid--small">
          <QuickTourTeaser awardType={awardType} />
        </div>
      )}
      {featured && (
        <div className="teaser__grid--small">
          <Teaser article={featured} place="featured" caption={t('featured.content.label')} />
        </div>
      )}
    </div>
  );
}

/**
 * The number of other articles at first, and below it the number that a press adds. With 9 others
 * the count goes 2, 6, 10, and the slice ends at the ninth.
 */
const FEW = 2;
const MORE = 4;

/** The featured article over the first of the others, of which a button shows more. */
function FeaturedOnPhone({ awardType }: { awardType: ListedAwardType }) {
  const t = useTexts();
  const [shown, setShown] = useState(FEW);
  const { name, featured, allArticles } = awardType;
  // Leaves out the featured article, which would otherwise appear twice. Without a featured one,
  // nothing is filtered away.
  const others = allArticles.filter(({ id }) => id !== featured?.id);
  // Once this is false the button goes for good, as this list has no way to shrink.
  const canGrow = shown < others.length;
  const { list, keepPlace } = useFocusOnMore(canGrow);
  // keepPlace has to come first, while the list still holds just the old rows. After the last
  // press the button is gone, and the focus goes on from the first added article.
  function showMore() {
    keepPlace();
    setShown(shown + MORE);
  }
  return (
    <div ref={list} className="teaser__grid teaser__grid--featured">
      {featured && (
        <div className="teaser__grid--big">
          <Teaser article={featured} place="featured" caption={t('featured.content.label')} />
        </div>
      )}
      {articleRows(others.slice(0, shown)).map(({ key, article }) => (
        <div key={key} className="teaser__grid--small">
          <Teaser article={article} place="further" />
        </div>
      ))}
      {canGrow && <ShowMoreButton action="showMore" section={name} onClick={showMore} onlyGrows />}
    </div>
  );
}
