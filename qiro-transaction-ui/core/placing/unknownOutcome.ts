import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';
import type { Failure } from '#core/dialogs/failure.ts';

/** Nobody knows whether the order was taken: the participant looks it up, and is not offered to place it again. */
export const UNKNOWN_OUTCOME: Failure = {
  message: 'transaction.api.order.submit.REQUEST_TIMEOUT',
  path: '/review',
  instead: 'showOrders',
};

/**
 * Marks in storage that an order was sent and not answered yet. The participant can close the wizard meanwhile: the
 * next one has to tell of it.
 */
const UNDER_WAY = 'transaction.orderUnderWay';

export const noteOrderUnderWay = (isUnderWay: boolean) => writeStorage(UNDER_WAY, isUnderWay ? 'true' : null);

/** What a wizard begins with where the one before was closed while its order was under way. */
export const outcomeBefore = (): Failure | null => (readStorage(UNDER_WAY) === null ? null : UNKNOWN_OUTCOME);
