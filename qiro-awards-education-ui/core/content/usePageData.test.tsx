/*
 * Draws the two hooks in tiny parts inside a portal whose replies the tests can hold back or
 * replace. Pages change through the address hash, as they would by a link, and the tests then look
 * at the requests sent, the text shown and the error in the store.
 */
import { reply } from '@zek/dev/testing';
import { useParams } from 'react-router';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { hideError } from '#core/errors/portalError.ts';
import { openPortal } from '#testing/openPortal.tsx';
import { useArticle, useMostPopular } from './usePageData.ts';

const ARTICLE = 'GET /education-content/sample/article';

function Article() {
  const { articleId = '' } = useParams();
  const { data, isLoading } = useArticle(articleId);
  return <p>{isLoading ? 'Loading' : data?.headline}</p>;
}

const MostPopular = () => <p>{useMostPopular().data?.length} articles</p>;

const open = (id: string) => {
  window.location.hash = `/awardtype/RSA/basics/${id}`;
};

test('an article is asked for, and a late reply never shows as another one', async () => {
  const { phone } = await openPortal('/awardtype/RSA/basics/rsa-what-it-is', { part: <Article /> });
  await expect.element(page.getByText('What is restricted stock?')).toBeVisible();
  // `useArticle` passes only the first two parameters; `restrictForMobile` is added further down,
  // on the way to the content service.
  expect(phone.requestsTo(ARTICLE).map(({ path }) => path)).toEqual([
    '/education-content/sample/article?id=rsa-what-it-is&blockFinancialWellness=false&restrictForMobile=true',
  ]);

  const release = phone.hold(ARTICLE);
  open('rsa-accept');
  // Waiting for each request before the next page opens makes sure that two replies are really
  // under way at once.
  await expect.poll(() => phone.requestsTo(ARTICLE)).toHaveLength(2);
  open('rsa-dividends');
  await expect.poll(() => phone.requestsTo(ARTICLE)).toHaveLength(3);
  // The dividends must show while the reply for `rsa-accept` is still held. Once that one arrives
  // too, it must not take their place.
  release(2);
  await expect.element(page.getByText('Dividends while you wait')).toBeVisible();
  release();
  await expect.element(page.getByText('Dividends while you wait')).toBeVisible();
});

// Only a 404 counts as not found; every other failure, even a reply that is no JSON, gives the
// message for not loaded.
test.each([
  { name: 'that does not exist', answer: reply({ statusCode: 404 }), error: 'error.article.notfound' },
  { name: 'that cannot be read', answer: reply({ statusCode: 500 }), error: 'error.article.notloaded' },
  { name: 'without a reply', answer: reply('<html>', 502), error: 'error.article.notloaded' },
])('an article $name raises its error once, and can be opened again', async ({ answer, error }) => {
  const { phone, store } = await openPortal('/awardtype/RSA/basics/rsa-what-it-is', { part: <Article /> });
  const mend = phone.answer(ARTICLE, answer);
  open('rsa-accept');
  await expect.poll(() => store.getState().error).toBe(error);
  mend();
  open('rsa-dividends');
  await expect.element(page.getByText('Dividends while you wait')).toBeVisible();
  // `rsa-accept` has failed before, so its old error may still be there when it opens again.
  // `useFailure` reads the state once more before it raises anything, which is why the error stays
  // null at the end.
  store.dispatch(hideError());
  open('rsa-accept');
  await expect.element(page.getByText('Accept your award in time')).toBeVisible();
  expect(store.getState().error).toBeNull();
});

test('the most popular articles of the dashboard are asked for', async () => {
  const { phone } = await openPortal('/', { part: <MostPopular /> });
  await expect.element(page.getByText('15 articles')).toBeVisible();
  expect(phone.requestsTo('/mostpopular')[0]?.path).toMatch(
    /mostpopular\?dashboardTypeIds=awardeducation&awardTypeIds=RSA,OPT,ESPP,PSA&restrictForMobile=true$/,
  );
});
