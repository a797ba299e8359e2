import type { Participant } from '../participant.ts';
import type { Order } from './records.ts';

/** The statuses of orders that wait for the exchange. What it has executed in part can no longer be cancelled. */
const WAITING = ['OPN', 'OPEN', 'POPN'];

export const isWaiting = ({ orderStatus }: Order) => WAITING.includes(orderStatus);

/** The parts of an order, by its reference in clear or encrypted: most orders have one. */
export const orderParts = ({ orders }: Participant, reference: string | undefined) =>
  orders.filter(
    ({ referenceNumber, referenceNumberEncrypted }) =>
      referenceNumber === reference || referenceNumberEncrypted === reference,
  );

/** The order of a reference. Of one that was split, the part that still waits. */
export function findOrder(participant: Participant, reference: string | undefined): Order | undefined {
  const parts = orderParts(participant, reference);
  return parts.find(isWaiting) ?? parts[0];
}
