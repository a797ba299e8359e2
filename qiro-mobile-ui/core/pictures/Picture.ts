import { KOL_COLORS } from '@zek/responsive-common-ui';
import { line, picture } from '@zek/responsive-common-ui/icon';

const { LINK, PRIMARY_TEXT, TERTIARY_TEXT } = KOL_COLORS;

/** The app's own small pictures, as addresses that an `img` can show. */
export const Picture = {
  ArrowLeft: picture(24, line('M20 12H4.5M11 5.5L4.5 12l6.5 6.5', PRIMARY_TEXT)),
  ArrowRight: picture(24, line('M9 5.5l6.5 6.5L9 18.5', LINK, 2)),
  /** Stands in for the logo of a company that has none. */
  Company: picture(
    40,
    line(
      'M8 34V11l12-5v28M20 15l12 4v15M4.5 34h31M13 16v.1M13 22v.1M13 28v.1M26 23v.1M26 28.5v.1',
      TERTIARY_TEXT,
      2,
    ),
  ),
  Filter: picture(24, line('M4.5 7h15M7.5 12h9M10.5 17h3', LINK, 1.8)),
  Info: picture(
    24,
    `<circle cx="12" cy="12" r="9.5" stroke="${LINK}" stroke-width="1.5"/>${line('M12 11v6M12 7.4v.1', LINK, 1.8)}`,
  ),
} as const;
