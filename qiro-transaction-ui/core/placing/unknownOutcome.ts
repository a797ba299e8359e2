import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';
import type { Failure } from '#core/dialogs/failure.ts';

/** Nobody knows whether the order was taken: the participant looks it up, and is not offered to place it again. */
export const UNKNOWN_OUTCOME: Failure = {
  message: 'transaction.api.order.submit.REQUEST_TIMEOUT',
  path: '/review',
  instead: 'showOrders',
};

/** Marks an order of which the participant has not heard. It outlives the wizard, which can be closed meanwhile. */
const UNDER_WAY = 'transaction.orderUnderWay';

export const noteOrderUnderWay = (isUnderWay: boolean) => writeStorage(UNDER_WAY, isUnderWay ? 'true' : null);

/** What a wizard begins with where the one before was closed while its order was under way. */
export const outcomeBefore = (): Failure | null => (readStorage(UNDER_WAY) === null ? null : UNKNOWN_OUTCOME);
