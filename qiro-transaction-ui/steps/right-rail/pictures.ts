/*
 * Arrows for a moved price, keyed by the direction that StockQuotes works out.
 */
import { picture, stroke } from '@zek/responsive-common-ui/icon';

export const pictures = {
  up: picture(16, stroke('M8 13V3M4 7l4-4 4 4', '#3d7a3a')),
  down: picture(16, stroke('M8 3v10M4 9l4 4 4-4', '#e60000')),
};
