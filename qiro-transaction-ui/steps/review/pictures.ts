/*
 * Builds the edit picture once, at load, in the link colour of the kit.
 */
import { picture, stroke } from '@zek/responsive-common-ui/icon';
import { KOL_COLORS } from '#kit';

const { LINK } = KOL_COLORS;

export const editPicture = picture(16, stroke('M3 13l.7-2.9L10.8 3l2.2 2.2-7.1 7.1L3 13z', LINK, 1.2));
