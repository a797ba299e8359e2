/** What spreadsheet applications may take for a formula. */
const FORMULA = /^\s*[=+\-@]/;
/** A signed amount in any currency's writing, a signed percentage, or a dash that stands for none. */
const AMOUNT = /^\s*[-+][\d\s.,’]*%?\s*$/;

/** A text for a spreadsheet. An apostrophe keeps the application from working it out as a formula. */
export const withoutFormula = (text: string): string =>
  FORMULA.test(text) && !AMOUNT.test(text) && Number.isNaN(Number(text)) ? `'${text}` : text;
