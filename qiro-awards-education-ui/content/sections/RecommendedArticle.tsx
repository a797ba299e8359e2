import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import type { ListedArticle } from '#content/article.ts';
import { Teaser } from '#content/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { SectionBlock } from './SectionBlock.tsx';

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
