import { createAction } from '@reduxjs/toolkit';

/** What the participant answers in the steps of the wizard. An emptied field is an answer, too. */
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

/** The steps of the wizard, in their order. What each of them asks for is a row in core/steps/steps.ts. */
export const STEP_NAMES = ['preferences', 'detailsOne', 'detailsTwo', 'form', 'review', 'finish'] as const;

export type StepName = (typeof STEP_NAMES)[number];

interface Question {
  step: StepName;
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
  transactionType: { step: 'preferences', voids: ['productIdentifier', ...forProduct] },
  productIdentifier: { step: 'preferences', voids: forProduct },
  proceedsType: {
    step: 'detailsOne',
    voids: ['deliveryMethod', 'deliveryMethodSubOption', ...forCosts, ...forLots],
  },
  deliveryMethod: { step: 'detailsOne', voids: ['deliveryMethodSubOption', ...forCosts, ...forLots] },
  deliveryMethodSubOption: { step: 'detailsOne', voids: forLots },
  coverCost: { step: 'detailsOne', voids: ['coverCostSubOption', ...forLots] },
  coverCostSubOption: { step: 'detailsOne', voids: forLots },
  moveCashAmount: { step: 'detailsOne', voids: ['isForReal'] },
  grantsSelectionMode: {
    step: 'detailsTwo',
    voids: ['whenToSell', 'limitPrice', 'quantities', 'isForReal'],
  },
  whenToSell: { step: 'detailsTwo', voids: ['limitPrice', 'quantities', 'isForReal'] },
  limitPrice: { step: 'detailsTwo', voids: ['quantities', 'isForReal'] },
  quantities: { step: 'detailsTwo', voids: ['isForReal'] },
  federalTaxRate: { step: 'review', voids: [] },
  stateTaxRate: { step: 'review', voids: [] },
  isForReal: { step: 'review', voids: [] },
};

/**
 * The answers with one more, and without those that it makes void. `undefined` takes an answer back. An open order
 * shows its limit and its delivery on one page: there, an answer keeps those that belong to other steps.
 */
export function withAnswer<Name extends AnswerName>(
  answers: Partial<Answers>,
  name: Name,
  value: Answers[Name] | undefined,
  isOpenOrder = false,
): Partial<Answers> {
  const { step, voids } = QUESTIONS[name];
  const isVoid = (other: AnswerName) =>
    other === name || (voids.includes(other) && !(isOpenOrder && QUESTIONS[other].step !== step));
  const kept = Object.entries(answers).filter(([other]) => !isVoid(other as AnswerName));
  return { ...Object.fromEntries(kept), ...(value !== undefined && { [name]: value }) };
}

export const storeAnswer = createAction<{ name: AnswerName; value: Answers[AnswerName] | undefined }>(
  'STORE_ANSWER',
);

/** Writes an answer without asking. Screens take answers with `answer`, which asks where a step was completed. */
export const answered = <Name extends AnswerName>(name: Name, value: Answers[Name] | undefined) =>
  storeAnswer({ name, value });
