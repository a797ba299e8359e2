/*
 * Checks canPlace with a table whose first row is a priced, unsent order that may be placed; the
 * other rows alter that order and state the answer expected.
 */
import { expect, test } from 'vitest';
import { readWorksheet } from '#core/worksheet/worksheet.ts';
import { canPlace } from './canPlace.ts';
import type { Placement } from './placement.ts';

const unsent: Placement = { status: 'unsent' };
/**
 * An empty worksheet will do, as canPlace only asks whether it is null.
 */
const worksheet = readWorksheet({}, 'grants');
const attestInfo = {
  attestedTotalShares: 4,
  attestedBy: 'Maya',
  attestAccountType: '1',
  certificatePurchaseDate: null,
};
const priced = {
  order: { isCash: false, coverCost: '0' },
  worksheet,
  attestInfo: null,
  placement: unsent,
};
/**
 * Cover cost '1' makes the attestation count: with attestInfo null the order is held back, while
 * the same null does no harm to '0' in priced.
 */
const swap = { ...priced, order: { isCash: false, coverCost: '1' } };

test.each<[string, Parameters<typeof canPlace>[0], boolean]>([
  ['with its price', priced, true],
  ['without a price', { ...priced, worksheet: null }, false],
  ['of cash', { ...priced, order: { isCash: true, coverCost: '' }, worksheet: null }, true],
  ['that is paid for with shares which nobody has attested', swap, false],
  ['that is paid for with attested shares', { ...swap, attestInfo }, true],
  ['that is being sent', { ...priced, placement: { status: 'sending' } }, false],
  ['whose outcome nobody knows', { ...priced, placement: { status: 'unknown' } }, false],
  ['that was modelled', { ...priced, placement: { status: 'modelled' } }, true],
])('an order %s can be placed, or not', (_, order, isReady) => {
  expect(canPlace(order)).toBe(isReady);
});
