import { readNumber } from '@zek/responsive-common-ui/resources';
import { sentQuantity } from '#core/order/sentValues.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { type LotKind, writeLotDate } from '#core/selection/lots.ts';
import type { Trade, WorksheetLine } from '#core/worksheet/worksheet.ts';

/** Whether an order takes something of a lot. */
export const isTaken = ({ isSelected, quantity }: JudgedLot): boolean => isSelected && Number(quantity) > 0;

/** The picked lots that a trade names, in its order. */
export function tradedLots({ lotKeys }: Trade, lots: readonly JudgedLot[], isOpenOrder: boolean) {
  const named = [...new Set((lotKeys ?? []).flatMap((key) => lots.filter((lot) => isNamed(lot, key))))];
  const picked = named.filter(isTaken);
  // Of an open order for an amount, only the worksheet knows what it takes of which lot.
  return isOpenOrder && picked.length === 0 ? named : picked;
}

/** A worksheet names lots by their numbers, or by number and date: "G1;03/05/2024". */
const fullKey = ({ number, date }: JudgedLot) => `${number};${date ? writeLotDate(date) : ''}`;

const isNamed = (lot: JudgedLot, key: string) =>
  key.includes(';') ? withoutBlanks(key) === fullKey(lot) : key.trim() === lot.number;

const withoutBlanks = (key: string) =>
  key
    .split(';')
    .map((part) => part.trim())
    .join(';');

/** The line of a worksheet that counts what is exercised, sold or transferred. */
export const countingLine = ({ lines }: Trade, kind: LotKind): WorksheetLine | undefined =>
  kind === 'grants'
    ? lines.findLast(({ labelCode }) => labelCode === '206')
    : lines.find(({ labelCode }) => labelCode === '223' || labelCode === '404');

/** How much a trade takes of one of its lots, as the order writes it. */
export function sharesTaken(lot: JudgedLot, trade: Trade, tradedLots: readonly JudgedLot[]): number | string {
  const line = countingLine(trade, lot.kind);
  if (lot.kind === 'grants') return line ? valueOfLot(line, lot, tradedLots, 3) : 0;
  const hasParts = tradedLots.some(({ quantity }) => !Number.isInteger(Number(quantity)));
  const isPicked = Number(lot.quantity) > 0;
  // A worksheet without dates cannot tell purchases of one number apart; the participant could.
  return line && (hasParts || !isPicked || hasFullKeys(line))
    ? valueOfLot(line, lot, tradedLots, 3)
    : sentQuantity(lot);
}

const hasFullKeys = ({ byLot }: WorksheetLine) => Object.keys(byLot).some((key) => key.includes(';'));

/** The figure of a line for one lot. Lots that the worksheet cannot tell apart share one, by what is taken of each. */
export function valueOfLot(
  line: WorksheetLine,
  lot: JudgedLot,
  tradedLots: readonly JudgedLot[],
  decimals: number,
): number {
  const keyOf = hasFullKeys(line) ? fullKey : ({ number }: JudgedLot) => number;
  const value = readNumber(line.byLot[keyOf(lot)]) ?? 0;
  const sharing = tradedLots.filter((other) => keyOf(other) === keyOf(lot));
  const quantityOf = (lots: readonly JudgedLot[]) =>
    lots.reduce((sum, { quantity, total }) => sum + (Number(quantity) || total), 0);
  const position = sharing.indexOf(lot);
  const valueUpTo = (end: number) =>
    Number(((value * quantityOf(sharing.slice(0, end))) / quantityOf(sharing)).toFixed(decimals));
  // What was rounded off here goes to the next lot: together they make the whole figure.
  return sharing.length < 2
    ? value
    : Number((valueUpTo(position + 1) - valueUpTo(position)).toFixed(decimals));
}
