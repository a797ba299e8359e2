import type { ListedArticle } from '#core/content/article.ts';
import type { Section } from '#core/content/dashboard.ts';
import { countShown, showFewArticles, showMoreArticles } from '#core/content/shownArticles.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { ShowMoreButton } from '#core/sections/ShowMoreButton.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { TeaserGrid } from './TeaserGrid.tsx';

export interface ContentStreamProps {
  awardTypeId: string;
  subCategoryId?: string | undefined;
  sections: readonly Section<ListedArticle>[];
}

/** The sections of an award type or of one of its sub-categories, each with its first articles. */
export const ContentStream = ({ awardTypeId, subCategoryId, sections }: ContentStreamProps) => (
  <div className="grid-contentStream">
    {sections.map((section, index) => (
      <ContentSection
        key={section.id}
        section={section}
        index={index}
        place={{ awardTypeId, subCategoryId, sectionId: section.id }}
      />
    ))}
  </div>
);

interface ContentSectionProps {
  section: Section<ListedArticle>;
  index: number;
  place: Parameters<typeof countShown>[1];
}

function ContentSection({ section: { name, articles }, index, place }: ContentSectionProps) {
  const dispatch = useAppDispatch();
  const shown = useAppSelector(({ shownArticles }) => countShown(shownArticles, place));
  const total = articles.length;
  const canShorten = shown === total && total !== 3;
  return (
    <SectionBlock
      heading={name}
      index={index}
      button={
        (shown < total || canShorten) && (
          <ShowMoreButton
            action={canShorten ? 'showLess' : 'showMore'}
            section={name}
            onClick={() =>
              dispatch(canShorten ? showFewArticles(place) : showMoreArticles({ ...place, total }))
            }
          />
        )
      }
    >
      <TeaserGrid articles={articles.slice(0, shown)} />
    </SectionBlock>
  );
}
