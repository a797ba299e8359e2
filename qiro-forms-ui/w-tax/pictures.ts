/*
 * Draws a downward arrow above a base line as a stroked 24-unit picture in the link colour.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';
import { picture, stroke } from '@zek/responsive-common-ui/icon';

export const downloadPicture = picture(
  24,
  stroke('M12 4v11M7.5 11l4.5 4.5 4.5-4.5M5 19.5h14', KOL_COLORS.LINK),
);
