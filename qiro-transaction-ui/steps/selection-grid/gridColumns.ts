import { formatDateToLocale } from '@zek/responsive-common-ui/format';
import { formatNumber } from '@zek/responsive-common-ui/format-number';
import { readCode, readNumber } from '@zek/responsive-common-ui/resources';
import { LOT_MEMBERS, type Lot, readLotDate } from '#core/offer/lots.ts';
import { traitsOf } from '#core/offer/products.ts';
import { SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { type TextKey, t } from '#core/texts/index.ts';

/** A column beside the one in which lots are picked. */
export interface GridColumn {
  title: string;
  /** In pixels at the usual text size, with the room to the next column. */
  width: number;
  alignsRight?: boolean;
  text: (lot: Lot) => string;
  /** The mark that lots carry here: of a restriction, or that they expire soon. */
  mark?: 'restriction' | 'clock';
}

export interface GridSet {
  /** Names the set of columns, for pages and their tests. */
  id: string;
  /** The column in which lots are picked. */
  picking: {
    title: string;
    width: number;
    /** Quantities can be picked, or only read: as a closed field, or as a text. */
    look: 'open' | 'field' | 'text';
  };
  columns: readonly GridColumn[];
}

const column = (
  title: TextKey,
  width: number,
  text: GridColumn['text'],
  more: Partial<GridColumn> = {},
): GridColumn => ({ title: t(title), width, text, ...more });

/** The first of the members that a row has. */
const date =
  (...members: string[]) =>
  ({ row }: Lot) => {
    const value = members.map((member) => row[member]).find(Boolean);
    return String(formatDateToLocale(readLotDate(value) ?? value, 'en') ?? '');
  };
const plain = (member: string) => (lot: Lot) => String(lot.row[member] ?? '');
const price = (member: string) => (lot: Lot) => {
  const value = readNumber(lot.row[member]);
  return value === undefined ? plain(member)(lot) : formatNumber(value, 2);
};
const right = { alignsRight: true };

const grantColumns = (word: 'esop' | 'sars', isOpenOrder: boolean) => [
  column(
    `detailView2.detailsGrid.column.${word}_exercisable`,
    88,
    ({ total }) => formatShares(total, false),
    right,
  ),
  column(
    'detailView2.detailsGrid.column.grantDate',
    107,
    isOpenOrder ? date('grant_date', LOT_MEMBERS.grants.date) : date(LOT_MEMBERS.grants.date),
    { ...right, ...(!isOpenOrder && { mark: 'restriction' }) },
  ),
  column('detailView2.detailsGrid.column.expirationDate', 118, date('expire_date'), {
    ...right,
    mark: 'clock',
  }),
  column('detailView2.detailsGrid.column.grantType', 79, plain('type_i')),
  column('detailView2.detailsGrid.column.grantPrice', 106, price(LOT_MEMBERS.grants.price), right),
];

const shareColumns = (priceWidth: number) => [
  column('detailView2.detailsGrid.column.benefit_plan', 91, plain('shareProductId')),
  column('detailView2.detailsGrid.column.date', 107, date(LOT_MEMBERS.shares.date), { mark: 'restriction' }),
  column(
    'detailView2.detailsGrid.column.cost_other_basis',
    priceWidth,
    price(LOT_MEMBERS.shares.price),
    right,
  ),
];

export interface GridSituation {
  product: string;
  grantsSelectionMode: string | null;
  isOpenOrder: boolean;
  hasFractions: boolean;
  /** The company tells which sales are disqualifying dispositions. */
  showsDisposition: boolean;
}

/** The columns for what is transacted. An open order that is changed shows fewer. */
export function gridSet({
  product,
  grantsSelectionMode,
  isOpenOrder,
  hasFractions,
  showsDisposition,
}: GridSituation): GridSet {
  const { lotKind, word } = traitsOf(product);
  const grantWord = word === 'sars' ? 'sars' : 'esop';
  const exerciseTitle = t(`detailView2.detailsGrid.column.${word}_exerciseAmount`);
  const sharesTitle = t('detailView2.detailsGrid.column.number_shares');
  const look = !isOpenOrder
    ? 'open'
    : grantsSelectionMode === SELECTION_MODE.TARGET_AMOUNT
      ? 'field'
      : 'text';

  if (isOpenOrder && lotKind === 'shares')
    return {
      id: 'details-grid-5',
      picking: { title: sharesTitle, width: 138, look },
      columns: shareColumns(106),
    };
  if (isOpenOrder || lotKind === 'grants')
    return {
      id: isOpenOrder ? 'details-grid-4' : 'details-grid-1',
      picking: { title: exerciseTitle, width: 138, look },
      columns: grantColumns(grantWord, isOpenOrder),
    };

  const available = column(
    'detailView2.detailsGrid.column.shares_available',
    114,
    ({ total }) => formatShares(total, hasFractions),
    right,
  );
  const disposition = column('detailView2.detailsGrid.column.deposition_status', 281, ({ row }) =>
    t.code(readCode(row.disqualifiedDispositionFlag)),
  );
  return {
    id: showsDisposition ? 'details-grid-2' : 'details-grid-3',
    picking: { title: sharesTitle, width: 167, look },
    columns: [
      available,
      ...shareColumns(showsDisposition ? 90 : 106),
      ...(showsDisposition ? [disposition] : []),
    ],
  };
}
