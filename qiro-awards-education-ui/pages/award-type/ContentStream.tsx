/*
 * Renders sections of articles, each cut to a count that is kept in the store under its place.
 * ContentStream builds that place from award type, sub-category and section, and ContentSection
 * reads the count by it and dispatches the changes. As the count is not component state, it does
 * not end with the component.
 */
import type { ListedArticle } from '#core/content/article.ts';
import type { Section } from '#core/content/dashboard.ts';
import {
  countShown,
  type SectionPlace,
  SHOWN_AT_FIRST,
  showFewArticles,
  showMoreArticles,
} from '#core/content/shownArticles.ts';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { ShowMoreButton } from '#core/sections/ShowMoreButton.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';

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
  place: SectionPlace;
}

function ContentSection({ section: { name, articles }, index, place }: ContentSectionProps) {
  const dispatch = useAppDispatch();
  const shown = useAppSelector(({ shownArticles }) => countShown(shownArticles, place));
  // The total goes along with showMoreArticles, since the place alone does not tell how many
  // articles the section has.
  const total = articles.length;
  // One flag chooses both the label and the action of the button, so the two agree. With 20
  // articles the counts run 3, 18, 20, and the next press returns to 3. With 3 articles neither
  // condition for the button holds, and there is none.
  const canGrow = shown < total;
  return (
    <SectionBlock
      heading={name}
      index={index}
      button={
        (canGrow || shown > SHOWN_AT_FIRST) && (
          <ShowMoreButton
            action={canGrow ? 'showMore' : 'showLess'}
            section={name}
            onClick={() => dispatch(canGrow ? showMoreArticles({ ...place, total }) : showFewArticles(place))}
          />
        )
      }
    >
      <ul className="teaser__grid teaser__grid--content">
        {articles.slice(0, shown).map((article) => (
          <li key={article.id} className="teaser__gridItem">
            <Teaser article={article} place="section" />
          </li>
        ))}
      </ul>
    </SectionBlock>
  );
}
