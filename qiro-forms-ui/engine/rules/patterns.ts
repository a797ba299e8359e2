/** What the whole text of a field has to look like. */
export const VALIDATION_PATTERNS = {
  PHONE: /^[+\-\d]?(?!.*(?:\.-|-\.|\s\s|--|\.\.))[\d\-.\s]*$/,
  CHECK_NUMBER: /^(?![.\-\s])[+\d]?(?!.*(?:\.-|-\.|\s\s|--|\.\.))[\d\-.\s]*$/,
  NUMERIC: /^\d+$/,
  ALPHA_NUMERIC: /^[A-Za-z\d]*$/,
  ALPHA_NUMERIC_WITH_SOME_SPECIAL: /^[A-Za-z\d\s@/.,+\-`]*$/,
  SSN: /^(?!000|666|9)\d{3}(?!00)\d{2}(?!0000)\d{4}$/,
  ITIN: /^(?:0[1-6]|1[0-6]|2[0-7]|3[02-9]|4[0-8]|5[0-9]|6[0-8]|7[1-7]|8[0-8]|9[0-589])\d{7}$/,
};
