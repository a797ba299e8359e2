import { readNumber } from '@zek/responsive-common-ui/resources';
import { inThousandths, type LotKind, sumOfShares, writeLotDate } from '#core/offer/lots.ts';
import type { Order } from '#core/order/order.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { sentQuantity } from '#core/worksheet/sentValues.ts';
import { FRACTIONAL_TRADE, type Trade, type WorksheetRow } from '#core/worksheet/worksheet.ts';

type Picked = Pick<Order, 'grantsSelectionMode' | 'modifyOrderEnabled'>;

/** Some open orders are. What they take of which lot changes with the price, and only the worksheet knows it. */
const isForAmount = ({ grantsSelectionMode }: Picked): boolean =>
  grantsSelectionMode === SELECTION_MODE.TARGET_AMOUNT ||
  grantsSelectionMode === SELECTION_MODE.TARGET_SHARES;

/** The lots of which an order takes something; none for an amount. */
export const pickedLots = (order: Picked, lots: readonly JudgedLot[]): JudgedLot[] =>
  isForAmount(order) ? [] : lots.filter(({ isSelected, quantity }) => isSelected && quantity > 0);

/** The picked lots that a trade names, in its order. */
export function tradedLots({ lotKeys }: Trade, lots: readonly JudgedLot[], order: Picked) {
  const named = [
    ...new Set((lotKeys ?? []).flatMap((key) => lots.filter((lot) => keysOf(lot).includes(key)))),
  ];
  const picked = pickedLots(order, named);
  return picked.length === 0 && (order.modifyOrderEnabled || isForAmount(order)) ? named : picked;
}

/**
 * The keys by which a worksheet can name a lot: its number with its date, or its number alone, which other lots may
 * have, too.
 */
const keysOf = ({ number, date }: JudgedLot): readonly string[] =>
  date ? [`${number};${writeLotDate(date)}`, number] : [number];

/** The row of a worksheet that counts what is exercised, sold or transferred. */
export const countingRow = ({ rows }: Trade, kind: LotKind): WorksheetRow | undefined =>
  kind === 'grants'
    ? rows.findLast(({ labelCode }) => labelCode === '206')
    : rows.find(({ labelCode }) => labelCode === '223' || labelCode === '404');

/**
 * How much a trade takes of each of its lots. NaN, which is never ordered, where the worksheet has one count for
 * several lots and it does not fit what was picked of them.
 */
export function sharesTaken(trade: Trade, lots: readonly JudgedLot[]): readonly number[] {
  const kind = lots[0]?.kind ?? 'shares';
  const picked = lots.map(({ quantity }) => quantity);
  const row = countingRow(trade, kind);
  if (!row) return kind === 'grants' ? picked.map(() => 0) : picked;

  const counted = lots.map((lot) => countOf(lot, row, trade, lots));
  if (kind === 'grants' || hasDates(row) || !areWhole(lots)) return counted;
  // Where purchases are named by number alone, the counts of some can be missing. The sum still tells whether the trade
  // takes what was picked.
  const total = readNumber(row.total);
  return total !== sumOfShares(counted) && total === sumOfShares(picked) ? picked : counted;
}

/** What a worksheet counts of a lot. */
function countOf(
  lot: JudgedLot,
  row: WorksheetRow,
  { tradeType }: Trade,
  lots: readonly JudgedLot[],
): number {
  const { figure, sharing } = figureFor(lot, row, lots);
  if (sharing.length < 2) return figure;
  const quantities = quantitiesOf(sharing);
  const picks = [...(tradeType === FRACTIONAL_TRADE ? [partOf] : [Number, Math.trunc]), () => 0];
  const pick = picks.find((part) => sumOfShares(quantities.map(part)) === figure);
  return pick?.(quantities[sharing.indexOf(lot)] ?? 0) ?? Number.NaN;
}

/** What a trade takes of each purchase, as the order writes it: as it was typed, where the worksheet names no dates. */
export function sentShares(trade: Trade, lots: readonly JudgedLot[]): readonly (number | string)[] {
  const row = countingRow(trade, 'shares');
  const isTyped = !row || (!hasDates(row) && areWhole(lots));
  const taken = sharesTaken(trade, lots);
  return lots.map((lot, index) =>
    isTyped && taken[index] === lot.quantity ? sentQuantity(lot) : (taken[index] ?? 0),
  );
}

const hasDates = ({ byLot }: WorksheetRow) => Object.keys(byLot).some((key) => key.includes(';'));

/** What is picked of each lot; all of it, where the order was for an amount and nothing is picked of any. */
const quantitiesOf = (lots: readonly JudgedLot[]): readonly number[] =>
  lots.map(lots.some(({ quantity }) => quantity > 0) ? ({ quantity }) => quantity : ({ total }) => total);
const partOf = (quantity: number) => inThousandths(quantity - Math.trunc(quantity));
const areWhole = (lots: readonly JudgedLot[]) =>
  quantitiesOf(lots).every((quantity) => partOf(quantity) === 0);

/** The figure of a row for a lot, and the lots that share it because the row cannot tell them apart. */
function figureFor(lot: JudgedLot, { byLot }: WorksheetRow, lots: readonly JudgedLot[]) {
  const keyOf = (other: JudgedLot) => keysOf(other).find((key) => Object.hasOwn(byLot, key)) ?? '';
  const key = keyOf(lot);
  return { figure: byLot[key] ?? 0, sharing: lots.filter((other) => keyOf(other) === key) };
}

/**
 * An amount that belongs to a lot, such as taxes. Where a row has one figure for several lots, each gets its part by
 * what is taken of it.
 */
export function amountOf(
  row: WorksheetRow,
  lot: JudgedLot,
  lots: readonly JudgedLot[],
  decimals: number,
): number {
  const { figure, sharing } = figureFor(lot, row, lots);
  if (sharing.length < 2) return figure;
  const quantities = quantitiesOf(sharing);
  const quantityUpTo = (end: number) => quantities.slice(0, end).reduce((sum, quantity) => sum + quantity, 0);
  const position = sharing.indexOf(lot);
  const amountUpTo = (end: number) =>
    Number(((figure * quantityUpTo(end)) / quantityUpTo(sharing.length)).toFixed(decimals));
  // Each lot gets what is missing to the rounded sum up to it. Rounded one by one, the parts could differ from the
  // whole figure.
  return Number((amountUpTo(position + 1) - amountUpTo(position)).toFixed(decimals));
}
