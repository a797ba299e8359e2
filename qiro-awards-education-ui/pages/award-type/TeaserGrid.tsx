import type { ListedArticle } from '#core/content/article.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';

/** The teasers of a section, side by side where there is room. */
export const TeaserGrid = ({ articles }: { articles: readonly ListedArticle[] }) => (
  <ul className="teaser__grid teaser__grid--content">
    {articles.map((article) => (
      <li key={article.id} className="teaser__gridItem">
        <Teaser article={article} place="section" />
      </li>
    ))}
  </ul>
);
