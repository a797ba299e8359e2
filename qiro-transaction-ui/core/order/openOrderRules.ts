import type { OpenOrder } from './openOrder.ts';

/** States in which an order takes no change any more. */
const FINAL_STATES = ['CXL', 'EXE', 'EXP', 'REJ', 'PCXL', 'PEXE', 'IN PROGRESS', 'DISBURSED'];

export const isFinal = ({ orderStatusIdentifier }: Pick<OpenOrder, 'orderStatusIdentifier'>): boolean =>
  FINAL_STATES.includes(orderStatusIdentifier);

/** Whether an order has another limit than it came with. One that came without has nothing to change. */
export const hasNewLimit = (openOrder: Pick<OpenOrder, 'limitPrice'>, limitPrice: string): boolean =>
  !(Number(openOrder.limitPrice) > 0) ||
  (Number(limitPrice) > 0 && Number(limitPrice) !== Number(openOrder.limitPrice));
