export { createTexts, type Texts } from './createTexts.ts';
export { fillPlaceholders, type PlaceholderStyle, type PlaceholderValues } from './fillPlaceholders.ts';
export { joinTexts } from './joinTexts.ts';
export { lazyTexts } from './lazyTexts.ts';
export type { LaterTexts, TextKey, TextTables } from './textTypes.ts';
export { type ServerTexts, withServerTexts } from './withServerTexts.ts';
