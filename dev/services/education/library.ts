/*
 * Turns the written drafts into the dashboards that the content service hands out.
 * `publishDashboard` passes each award type to `publishAwardType`, which walks sections and
 * subcategories and calls `publish` for each article, so that an article carries the ids and names
 * of the places above it. `openLibrary` picks between the written library, built once as the
 * module loads, and generated ones, built on first request and then kept. `articlesOf` flattens a
 * dashboard again for those who need the plain list.
 */
import { ARTICLE_KINDS, type Draft, type DraftAwardType, type DraftSection } from './articles/draft.ts';
import { financialWellness } from './articles/financialWellness.ts';
import { performanceAwards } from './articles/performanceAwards.ts';
import { purchasePlan } from './articles/purchasePlan.ts';
import { restrictedStock } from './articles/restrictedStock.ts';
import { stockOptions } from './articles/stockOptions.ts';
import type { Motif } from './drawPicture.ts';

/** Where the content service is. The name or number after it chooses a library. */
const CONTENT_PATH = '/education-content';

/**
 * Serves both as the id of a dashboard and as the screen name in a learner's hidden tour elements,
 * so the two must stay equal.
 */
export const AWARDS_EDUCATION = 'awardeducation';
export const FINANCIAL_WELLNESS = 'financialwellness';

const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * Read once as the module loads, so dates made at different moments of a run keep whole days
 * between them.
 */
const now = Date.now();

/** Sample dates count from today, so that some articles are always new to somebody who was away for a while. */
export const daysAgo = (days: number) => now - days * DAY_MS;

const picture = (motif: Motif) => `${CONTENT_PATH}/images/${motif}.svg`;
const icon = (motif: Motif) => `${CONTENT_PATH}/images/icon-${motif}.svg`;
/**
 * A text that starts with "<" counts as finished markup and stays as it is; others become a
 * paragraph. "Hello" gives "<p>Hello</p>", while "<ul>…</ul>" isn't wrapped. The pieces are joined
 * without a separator.
 */
const paragraphs = (texts: readonly string[]) =>
  texts.map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`)).join('');

/**
 * Where an article hangs. The subcategory is absent for sections directly below the award type;
 * the article then gets null as its id and an empty text as its name.
 */
interface Place {
  awardType: { id: string; name: string };
  section: { id: string; name: string };
  subCategory?: { id: string; name: string };
}

function publish(draft: Draft, { awardType, section, subCategory }: Place) {
  // Built first because the video's id and type are read out of the finished markup, not from the
  // draft. An article without a 'videoId' entry gets null, and one without a video tag has no
  // video type.
  const htmlContent = paragraphs(draft.body);
  return {
    id: draft.id,
    name: draft.headline,
    headline: draft.headline,
    leadText: draft.leadText,
    ...ARTICLE_KINDS[draft.kind ?? 'read'],
    thumbnailUrl: picture(draft.picture),
    tags: draft.tags,
    publicationDate: daysAgo(draft.daysOld),
    isRecommended: draft.isRecommended ?? false,
    hasExternalLink: draft.hasExternalLink ?? false,
    awardTypeId: awardType.id,
    awardType: awardType.name,
    sectionId: section.id,
    section: section.name,
    subCategoryId: subCategory?.id ?? null,
    subcategory: subCategory?.name ?? '',
    videoId: /'videoId': '([^']+)'/.exec(htmlContent)?.[1] ?? null,
    videoType: htmlContent.includes('<video') ? (draft.kind === 'explore' ? 'wirewax' : 'hosted') : null,
    htmlContent,
  };
}

/**
 * Taken from what `publish` returns, so a member added there reaches the type by itself.
 */
export type PublishedArticle = ReturnType<typeof publish>;

function publishAwardType(draft: DraftAwardType) {
  // Drafts may leave out sections or subcategories; empty lists stand in, so readers can walk both
  // without a check.
  const { id, name, picture: motif, tour, sections = [], subCategories = [] } = draft;
  // Shared by the direct sections and those of a subcategory. Only the latter pass the second
  // argument, which ends up in each of their articles.
  const publishSections = (drafts: readonly DraftSection[], subCategory?: Place['subCategory']) =>
    drafts.map((section) => ({
      id: section.id,
      name: section.name,
      articles: section.articles.map((article) =>
        publish(article, { awardType: { id, name }, section, subCategory }),
      ),
    }));
  return {
    id,
    name,
    htmlContent: paragraphs(tour),
    disabledQuicktour: false,
    quicktourThumbnailUrl: picture(motif),
    sections: publishSections(sections),
    subCategories: subCategories.map((subCategory) => ({
      id: subCategory.id,
      name: subCategory.name,
      icon: icon(subCategory.icon),
      sections: publishSections(subCategory.sections, subCategory),
    })),
  };
}

const publishDashboard = (
  id: string,
  name: string,
  tour: readonly string[],
  drafts: readonly DraftAwardType[],
) => ({
  id,
  name,
  navLabel: name,
  htmlContent: paragraphs(tour),
  disableQuicktour: false,
  enableMostPopular: true,
  favoritesLimit: 3,
  trophyPercentLevel1: 25,
  trophyPercentLevel2: 50,
  trophyPercentLevel3: 100,
  topCta: {
    imageUrl: picture('chart'),
    hiddenText: 'See what your awards are worth',
    targetUrl: 'https://calculator.example/awards',
    tooltip: 'Award calculator',
  },
  rightCta: {
    imageUrl: picture('target'),
    hiddenText: 'Find articles that fit your goals',
    targetUrl: '/content/new/all',
    tooltip: 'New articles',
  },
  awardTypes: drafts.map(publishAwardType),
});

export type Dashboard = ReturnType<typeof publishDashboard>;

/**
 * One object, shared by the written library and each generated one: a change to it would show in
 * all of them.
 */
const wellness = publishDashboard(
  FINANCIAL_WELLNESS,
  'Financial Wellness',
  ['Short articles about money, from the first budget to retirement.'],
  financialWellness,
);

const AWARDS_TOUR = [
  'Your company gives you a part of itself. These pages tell what that means for you, one short article at a time.',
  '<ul><li><strong>Read or watch</strong> what fits your awards</li><li><strong>Star</strong> what you want to find again</li><li><strong>Earn a trophy</strong> for each award type that you know well</li></ul>',
];

const sample = [
  publishDashboard(AWARDS_EDUCATION, 'Awards Education', AWARDS_TOUR, [
    restrictedStock,
    stockOptions,
    purchasePlan,
    performanceAwards,
  ]),
  wellness,
];

/** The dashboards of a library: a number asks for that many generated articles, anything else for the written ones. */
export function openLibrary(name: string): Dashboard[] {
  // "sample" becomes NaN, and comparisons with NaN are false. The negated test therefore sends
  // words to the written library along with 0, negative numbers and the empty text, which `!(count
  // > 0)` catches and `count <= 0` would not for NaN.
  const count = Number(name);
  if (!(count > 0)) return sample;
  // Kept by number, so repeated requests, such as the pages of a search, work on the same articles
  // instead of generating them anew. "1000" and "1e3" share an entry.
  const library = generated.get(count) ?? [generateDashboard(count), wellness];
  generated.set(count, library);
  return library;
}

const generated = new Map<number, Dashboard[]>();

const LONG_HEADLINE =
  'Nonqualified Deferred Compensation and Long-Term Incentive Arrangements for Internationally Mobile Employees';

/** Spreads copies of the written articles, with ids and headlines of their own, over two award types. */
function generateDashboard(count: number): Dashboard {
  // Takes the articles of direct sections only; those in subcategories aren't copied.
  const originals = [...(restrictedStock.sections ?? []), ...(purchasePlan.sections ?? [])].flatMap(
    ({ articles }) => articles,
  );
  const drafts = Array.from({ length: count }, (_, index) => {
    // Starts again from the first original when they run out: with 12 originals, copy 12 is made
    // from original 0.
    const original = originals[index % originals.length] as Draft;
    // Copies 3, 10, 17 and so on get the long headline. The number added below starts at 1, so
    // copy 3 ends in "(4)", and headlines stay distinct although the texts repeat.
    const headline = index % 7 === 3 ? LONG_HEADLINE : original.headline;
    return { ...original, id: `article-${index}`, headline: `${headline} (${index + 1})` };
  });
  // Rounded up, so the first award type takes the odd one: 5 articles are split into 3 and 2.
  const half = Math.ceil(count / 2);
  // Replaces the sections of the written award type and keeps its other members. The section's id
  // is built from the award type's, so the two sections differ.
  const fill = (awardType: DraftAwardType, articles: Draft[]): DraftAwardType => ({
    ...awardType,
    sections: [{ id: `${awardType.id}-all`, name: 'All Articles', articles }],
  });
  return publishDashboard(AWARDS_EDUCATION, 'Awards Education', AWARDS_TOUR, [
    fill(restrictedStock, drafts.slice(0, half)),
    fill(purchasePlan, drafts.slice(half)),
  ]);
}

/** Every article of a dashboard, once. */
export const articlesOf = (dashboard: Dashboard): PublishedArticle[] =>
  dashboard.awardTypes.flatMap(({ sections, subCategories }) =>
    [...subCategories.flatMap((subCategory) => subCategory.sections), ...sections].flatMap(
      ({ articles }) => articles,
    ),
  );
