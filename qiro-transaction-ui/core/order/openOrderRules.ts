import type { OpenOrder } from './openOrder.ts';

/** Whether an order has another limit than it came with. One that came without has nothing to change. */
export const hasNewLimit = (openOrder: Pick<OpenOrder, 'limitPrice'>, limitPrice: string): boolean =>
  !(Number(openOrder.limitPrice) > 0) ||
  (Number(limitPrice) > 0 && Number(limitPrice) !== Number(openOrder.limitPrice));
