import type { DateArray } from '@zek/responsive-common-ui';
import {
  type Row,
  readCode,
  readDate,
  readListIfAny,
  readNumber,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { line } from '#line';

/** Grants are exercised; shares, which come in lots, are sold or transferred. */
export type LotKind = 'grants' | 'shares';

/** The members of a service's row in which the two kinds differ. */
export const LOT_MEMBERS = {
  grants: {
    list: 'grantExercisableDto',
    number: 'grantNumber',
    date: 'option_date',
    total: 'total_column',
    price: 'option_price',
    quantity: 'grantExerciseQuantity',
    isSelected: 'grantSelectedEnabled',
  },
  shares: {
    list: 'shareExercisableDto',
    number: 'purchaseNumber',
    date: 'purchaseDate',
    total: 'availableShares',
    price: 'purchasePrice',
    quantity: 'shareExerciseQuantity',
    isSelected: 'shareSelectedEnabled',
  },
} as const satisfies Record<LotKind, Record<string, string>>;

/** A grant, or a lot of shares, of which a part can be transacted. */
export interface Lot {
  /** Two lots may share number and date: the position tells them apart. */
  id: string;
  kind: LotKind;
  number: string;
  date: DateArray | null;
  price: number;
  /** How much of it there is, with parts of a share only where `comesInParts` says so. */
  total: number;
  restrictions: readonly number[];
  /** The company has closed shares of this product to transactions. */
  isProductBlocked: boolean;
  productId: string;
  planType: string;
  /** Selling it now would be a disqualifying disposition. */
  isDisqualifying: boolean;
  /** As the service sent it. The grid shows some members, and requests send others back. */
  row: Row;
}

export function readLots(list: unknown, kind: LotKind): Lot[] {
  const members = LOT_MEMBERS[kind];
  return readListIfAny(list).map((row, index) => {
    const number = readCode(row[members.number]);
    const date = readLotDate(row[members.date]);
    const total = readNumber(row[members.total]) ?? 0;
    return {
      id: `${number}#${date?.join('-') ?? ''}#${index}`,
      kind,
      number,
      date,
      price: readNumber(row[members.price]) ?? 0,
      total: comesInParts(row) ? inThousandths(total) : Math.floor(total),
      restrictions: readRows(row.grantRestrictionList).map(({ restrictionType }) => Number(restrictionType)),
      isProductBlocked: row.shareProductLevelBlockEnabled === true,
      productId: productOf(row),
      planType: readCode(row.planType),
      isDisqualifying: readCode(row.disqualifiedDispositionFlag) === 'common.status.disqualifying',
      row,
    };
  });
}

const productOf = (row: Row) => readCode(row.shareProductId);

/** Whether the parts of a share in a lot count: mostly those of purchased shares and reinvested dividends alone. */
export function comesInParts(row: Row): boolean {
  if (line.keepsLotsAsSent) return true;
  const origin = readCode(row.shareOrigin);
  return productOf(row) === 'ESPP' ? origin === '' : origin === 'D';
}

/** Rounds to the smallest part of a share. Sums of fractions are not exact: 0.1 + 0.2 makes 0.30000000000000004. */
export const inThousandths = (quantity: number): number => Math.round(quantity * 1000) / 1000;

export const sumOfShares = (quantities: readonly number[]): number =>
  inThousandths(quantities.reduce((sum, quantity) => sum + quantity, 0));

/** The services write [2024, 3, 5], "2024-03-05 00:00:00.0", "2024/03/05" and "20240305". */
export function readLotDate(value: unknown): DateArray | null {
  const [, year, month, day] = /^(\d{4})[-/]?(\d{1,2})[-/]?(\d{1,2})(?:\s|$)/.exec(readText(value)) ?? [];
  return readDate(value) ?? (year ? [Number(year), Number(month), Number(day)] : null);
}

/** The date with two digits for month and day, as in 03/05/2024. */
export const writeLotDate = ([year, month, day]: DateArray): string =>
  [String(month).padStart(2, '0'), String(day).padStart(2, '0'), year].join('/');
