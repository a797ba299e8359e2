/** How a teaser is drawn. */
export interface TeaserLayout {
  /** The picture stands beside the text, above it, or small beside it. */
  direction: 'row' | 'column' | 'small';
  hasImage: boolean;
  headline: 'big' | 'small' | 'big on phones';
  label: 'always' | 'on wide screens' | 'never';
  hasLeadText: boolean;
  /** On phones, tags always show. */
  hasTags: boolean;
}

const compact: TeaserLayout = {
  direction: 'small',
  hasImage: true,
  headline: 'big',
  label: 'never',
  hasLeadText: false,
  hasTags: true,
};

const full: TeaserLayout = {
  direction: 'row',
  hasImage: true,
  headline: 'big',
  label: 'always',
  hasLeadText: true,
  hasTags: true,
};

/** Every place that shows teasers, by name. */
export const teaserLayouts = {
  section: { ...compact, direction: 'column', headline: 'small' },
  related: compact,
  featured: full,
  further: compact,
  recommended: { ...full, label: 'on wide screens' },
  upNext: { ...full, label: 'never' },
  list: full,
  search: { ...full, label: 'never', hasTags: false },
  panel: {
    ...full,
    direction: 'column',
    hasImage: false,
    headline: 'big on phones',
    label: 'on wide screens',
  },
} satisfies Record<string, TeaserLayout>;

export type TeaserPlace = keyof typeof teaserLayouts;
