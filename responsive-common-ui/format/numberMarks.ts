/** How a language writes its numbers. */
export interface NumberMarks {
  group: string;
  decimal: string;
  /** The fewest digits before the decimal mark that are grouped; 4 without it. */
  groupsFrom?: number;
  /** Digits stand in pairs but for the last three, as in 12,34,567. */
  isIndian?: boolean;
}

const COMMAS: NumberMarks = { group: ',', decimal: '.' };
const POINTS: NumberMarks = { group: '.', decimal: ',' };
const BLANKS: NumberMarks = { group: '\u00a0', decimal: ',' };

/** By language code; Chinese takes the Japanese writing. */
export const LANGUAGE_MARKS: Readonly<Partial<Record<string, NumberMarks>>> = {
  en: COMMAS,
  fr: { group: '\u202f', decimal: ',' },
  de: POINTS,
  es: { ...POINTS, groupsFrom: 5 },
  jp: COMMAS,
  ja: COMMAS,
  ru: BLANKS,
  ch: COMMAS,
  zh: COMMAS,
  vi: POINTS,
};

interface AmountPattern {
  marks: NumberMarks;
  fractionDigits: number;
}

const PLAIN: AmountPattern = { marks: COMMAS, fractionDigits: 2 };
const WITH_POINTS: AmountPattern = { marks: POINTS, fractionDigits: 2 };
const WITH_BLANKS: AmountPattern = { marks: BLANKS, fractionDigits: 2 };
const WITH_BLANKS_AND_POINT: AmountPattern = { marks: { ...BLANKS, decimal: '.' }, fractionDigits: 2 };

/** How amounts are written that do not follow the plain pattern, by currency. */
const CURRENCY_PATTERNS = new Map<unknown, AmountPattern>([
  ['BRL', WITH_POINTS],
  ['CRC', WITH_POINTS],
  ['CZK', WITH_POINTS],
  ['DKK', WITH_POINTS],
  ['NOK', WITH_POINTS],
  ['RUB', WITH_POINTS],
  ['AUD', WITH_BLANKS_AND_POINT],
  ['ZAR', WITH_BLANKS_AND_POINT],
  ['PLN', WITH_BLANKS],
  ['SEK', WITH_BLANKS],
  ['JPY', { marks: COMMAS, fractionDigits: 0 }],
  ['KRW', { marks: COMMAS, fractionDigits: 0 }],
  ['HUF', { marks: POINTS, fractionDigits: 0 }],
  ['INR', { marks: { ...COMMAS, isIndian: true }, fractionDigits: 2 }],
  ['CHF', { marks: { group: '’', decimal: '.' }, fractionDigits: 2 }],
]);

export const amountPattern = (currency: unknown) => CURRENCY_PATTERNS.get(currency) ?? PLAIN;
