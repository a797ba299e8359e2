/** How texts begin that spreadsheet applications may take for a formula. */
const FORMULA = /^(?:[\t\r]|\s*[=+\-@])/;

/** What stands around the digits of an amount, such as "$", "CHF ", " kr." or "%". */
const UNIT = String.raw`[\p{L}\p{M}\p{Sc}\p{Cf}\s./%]{0,12}`;
/** In "-A1", letters and a whole number name a cell. */
const CELL = String.raw`\s*\$?[a-z]+\$?\d+[\s%]*$`;
/** An amount in any currency's and language's writing, or a dash that stands for none. */
const AMOUNT = new RegExp(String.raw`^[-+]?(?!${CELL})(?:${UNIT}\p{Nd}[\p{Nd}\s.,'’٬٫]*${UNIT})?$`, 'iu');

/** A text for a spreadsheet. An apostrophe keeps the application from working it out as a formula. */
export const withoutFormula = (text: string): string =>
  FORMULA.test(text) && !AMOUNT.test(text.trim()) && Number.isNaN(Number(text)) ? `'${text}` : text;
