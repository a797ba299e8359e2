/** What the participant answers in the steps of the wizard. An absent answer was not given; an empty text was. */
export interface Answers {
  transactionType: 'real' | 'model';
  productIdentifier: string;
  proceedsType: 'cash' | 'shares';
  deliveryMethod: string;
  deliveryMethodSubOption: string;
  coverCost: string;
  coverCostSubOption: string;
  /** The cash to move, as it was typed. */
  moveCashAmount: string;
  grantsSelectionMode: string;
  whenToSell: string;
  /** As it was typed, with a point for a comma. */
  limitPrice: string;
  /** What is taken of each ticked lot, by its id: as it was typed, or a number. */
  quantities: Readonly<Record<string, number | string>>;
  /** Withholding rates: as the service has them, or with two decimals as the participant applied them. */
  federalTaxRate: string | number;
  stateTaxRate: string | number;
  /** The model is to be placed after all. */
  isForReal: true;
}

export type AnswerName = keyof Answers;

/** The steps that ask, in their order. */
export const PHASES = ['preferences', 'detailsOne', 'detailsTwo', 'review'] as const;
export type Phase = (typeof PHASES)[number];

interface Question {
  phase: Phase;
  /** The answers that another answer to this question makes void. */
  voids: readonly AnswerName[];
}

const forLots = ['grantsSelectionMode', 'whenToSell', 'limitPrice', 'quantities', 'isForReal'] as const;
const forCosts = ['coverCost', 'coverCostSubOption'] as const;
const forProduct = [
  'proceedsType',
  'deliveryMethod',
  'deliveryMethodSubOption',
  ...forCosts,
  'moveCashAmount',
  ...forLots,
  'federalTaxRate',
  'stateTaxRate',
] as const;

export const QUESTIONS: Readonly<Record<AnswerName, Question>> = {
  transactionType: { phase: 'preferences', voids: ['productIdentifier', ...forProduct] },
  productIdentifier: { phase: 'preferences', voids: forProduct },
  proceedsType: {
    phase: 'detailsOne',
    voids: ['deliveryMethod', 'deliveryMethodSubOption', ...forCosts, ...forLots],
  },
  deliveryMethod: { phase: 'detailsOne', voids: ['deliveryMethodSubOption', ...forCosts, ...forLots] },
  deliveryMethodSubOption: { phase: 'detailsOne', voids: forLots },
  coverCost: { phase: 'detailsOne', voids: ['coverCostSubOption', ...forLots] },
  coverCostSubOption: { phase: 'detailsOne', voids: forLots },
  moveCashAmount: { phase: 'detailsOne', voids: ['isForReal'] },
  grantsSelectionMode: {
    phase: 'detailsTwo',
    voids: ['whenToSell', 'limitPrice', 'quantities', 'isForReal'],
  },
  whenToSell: { phase: 'detailsTwo', voids: ['limitPrice', 'quantities', 'isForReal'] },
  limitPrice: { phase: 'detailsTwo', voids: ['quantities', 'isForReal'] },
  quantities: { phase: 'detailsTwo', voids: ['isForReal'] },
  federalTaxRate: { phase: 'review', voids: [] },
  stateTaxRate: { phase: 'review', voids: [] },
  isForReal: { phase: 'review', voids: [] },
};

/**
 * The answers with one more, and without those that it makes void. `undefined` takes an answer back. An open order
 * that is changed stands on one page, where an answer leaves those of other steps alone.
 */
export function withAnswer<Name extends AnswerName>(
  answers: Partial<Answers>,
  name: Name,
  value: Answers[Name] | undefined,
  isOpenOrder = false,
): Partial<Answers> {
  const { phase, voids } = QUESTIONS[name];
  const isVoid = (other: AnswerName) =>
    other === name || (voids.includes(other) && !(isOpenOrder && QUESTIONS[other].phase !== phase));
  const kept = Object.entries(answers).filter(([other]) => !isVoid(other as AnswerName));
  return { ...Object.fromEntries(kept), ...(value !== undefined && { [name]: value }) };
}
