import { selectAwardTypes } from '#content/listedArticles.ts';
import { routes } from '#core/app/routes.ts';
import { useAppSelector } from '#core/app/store.ts';

/** The portal's first page: what each award type offers. */
export function Dashboard() {
  const awardTypes = useAppSelector(selectAwardTypes);
  return awardTypes.map(({ id, name, allArticles }) => (
    <section key={id}>
      <h2>
        <a href={`#${routes.awardType(id)}`}>{name}</a>
      </h2>
      <ul>
        {allArticles.map((article) => (
          <li key={article.sectionId + article.id}>
            <a href={`#${routes.article(article)}`}>{article.headline}</a>
          </li>
        ))}
      </ul>
    </section>
  ));
}
