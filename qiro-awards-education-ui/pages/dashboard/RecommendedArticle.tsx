/*
 * Shows one article as a large teaser in a section of its own, labelled with the award type it
 * belongs to. Choosing the article, and leaving the block out when there is none, is up to the
 * caller.
 */
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import type { ListedArticle } from '#core/content/article.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';

/** The one article that the dashboard recommends first. */
export function RecommendedArticle({ article }: { article: ListedArticle }) {
  const t = useTexts();
  return (
    <SectionBlock heading={t('recommended.title')} index={0}>
      <div className="teaser__grid teaser__grid--recommended">
        <Teaser
          article={article}
          place="recommended"
          label={fillPlaceholders(t('awardtype.in.label'), { 0: article.awardType })}
        />
      </div>
    </SectionBlock>
  );
}
