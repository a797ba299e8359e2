/*
 * Builds the app's small drawings once, when the module loads, with the kit's link and text
 * colours written into the markup. A change of colour therefore has to be made here, since an
 * `img` takes no colour from the page's styles.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';
import { picture, stroke } from '@zek/responsive-common-ui/icon';

const { LINK, PRIMARY_TEXT } = KOL_COLORS;

/** The app's own small pictures, as addresses that an `img` can show. */
export const Picture = {
  ArrowLeft: picture(24, stroke('M20 12H4.5M11 5.5L4.5 12l6.5 6.5', PRIMARY_TEXT)),
  Chain: picture(
    24,
    stroke(
      'M10 14a4 4 0 0 0 5.7 0l3-3a4 4 0 0 0-5.7-5.7l-1 1M14 10a4 4 0 0 0-5.7 0l-3 3a4 4 0 0 0 5.7 5.7l1-1',
      LINK,
      1.8,
    ),
  ),
  Eye: picture(
    24,
    `<circle cx="12" cy="12" r="3" stroke="${LINK}" stroke-width="1.5"/>${stroke('M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z', LINK)}`,
  ),
  Filter: picture(24, stroke('M4.5 7h15M7.5 12h9M10.5 17h3', LINK, 1.8)),
} as const;
