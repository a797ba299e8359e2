/** What stands around a page on a desktop. A phone shows the search and the progress above the dashboard, and no more. */
interface Frame {
  /** The bar that names the page. */
  hasTitle: boolean;
  hasProgress: boolean;
  /** The search and the saved articles. */
  hasRail: boolean;
  /** Whom the participant can ask. */
  hasAdvisor: boolean;
}

export const frames = {
  dashboard: { hasTitle: true, hasProgress: true, hasRail: true, hasAdvisor: false },
  progress: { hasTitle: true, hasProgress: false, hasRail: true, hasAdvisor: false },
  awardType: { hasTitle: true, hasProgress: false, hasRail: true, hasAdvisor: true },
  article: { hasTitle: false, hasProgress: false, hasRail: false, hasAdvisor: false },
  list: { hasTitle: false, hasProgress: false, hasRail: true, hasAdvisor: false },
} satisfies Record<string, Frame>;

export type PageKind = keyof typeof frames;
