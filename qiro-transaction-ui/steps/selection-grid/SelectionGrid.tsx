/*
 * Draws the lots of an order as a scrolling table in which quantities are picked. The grid takes
 * lots and totals from `useSelection`, has `gridSet` choose the columns, and draws just the rows
 * near the view, with spacers holding the room of the rest. When a row has something to tell, it
 * calls `onTell`; the grid keeps that in `told` and shows it as a dialog until it is closed. The
 * checkbox in the head keeps no state of its own: it is worked out from the order and the lots,
 * and a change goes out as a `tickLots` action.
 */
import { type ReactNode, useMemo, useState } from 'react';
import type { LotsReply } from '#core/offer/lotsReply.ts';
import { selectOpenOrder, useOrder } from '#core/order/selectOrder.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import { ORDER_TYPE, SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { GridDialog } from './GridDialog.tsx';
import { type GridSet, gridSet } from './gridColumns.ts';
import { LotRow, type ToldLot } from './LotRow.tsx';
import { tickableLots, tickLots } from './pickLots.ts';
import { type Restriction, RestrictionsList } from './RestrictionsList.tsx';
import styles from './SelectionGrid.module.css';
import { useRowsInView } from './useRowsInView.ts';

/**
 * In pixels, and shared by the height of the view, the search for the rows in view and the
 * spacers. Rows have to be drawn at this height too, or the scroll position would point at other
 * lots than those drawn.
 */
const ROW_HEIGHT = 48;
const MOST_ROWS = 8;

/** A width that grows with the text, which is 14 pixels high unless the participant has it larger. */
const besideText = (pixels: number) => `${pixels / 14}em`;

/** The lots of an order: the participant, or the wizard, picks from them. */
export function SelectionGrid({ reply }: { reply: LotsReply }) {
  const order = useOrder();
  const { lots, terms, total, available } = useSelection();
  const isOpenOrder = useAppSelector(selectOpenOrder) !== undefined;
  // Set by a row through `onTell`, and back to null when the dialog closes. One value for the
  // whole grid means that a new notice takes the place of the one before.
  const [told, setTold] = useState<ToldLot | null>(null);
  const { productIdentifier: product, grantsSelectionMode } = order;
  const { hasFractions } = terms;
  const { showsDisposition } = reply;
  // Rows are drawn again where they get another set.
  const set = useMemo(
    () => gridSet({ product, grantsSelectionMode, isOpenOrder, hasFractions, showsDisposition }),
    [product, grantsSelectionMode, isOpenOrder, hasFractions, showsDisposition],
  );
  const name = t('detailView2.htag.grant.details');
  // Few lots make a lower grid: 3 lots take 144 pixels, while 20 lots stop at 384 and scroll.
  const height = ROW_HEIGHT * Math.min(lots.length, MOST_ROWS);
  // `from` is included and `to` is not, as `slice` expects. With 20 lots at the top, rows 0 to 12
  // are drawn (8 in view and 5 beyond) and the lower spacer stands for 7 rows, or 336 pixels.
  const { from, to, onScroll } = useRowsInView(lots.length, height, ROW_HEIGHT);
  // This has to stay below the hooks: React needs the same hooks in the same order at each
  // drawing, also when the list becomes empty or fills.
  if (lots.length === 0) return null;

  // An open order shows whole shares, unless it has a part of one.
  const count = (shares: number) =>
    formatShares(shares, hasFractions && !(isOpenOrder && Number.isInteger(shares)));
  // As not all rows are in the page, `aria-rowcount` gives the full number: the lots and the two
  // rows of the head. The table's key is the set's id, so another set of columns builds a new
  // table instead of altering the old one.
  return (
    <div className={`${styles.container} ${set.id}`} style={{ height }}>
      {told && <LotDialog {...told} onClose={() => setTold(null)} />}
      <div
        className={styles.scroller}
        // Arrow keys scroll what has the focus, also where nothing can be picked yet.
        {...(tickableLots(lots).length === 0 && { tabIndex: 0, role: 'region', 'aria-label': name })}
        style={{ scrollPaddingLeft: `min(${besideText(set.picking.width)}, 55vw)` }}
        onScroll={onScroll}
      >
        <table key={set.id} aria-label={name} aria-rowcount={lots.length + 2} className={styles.grid}>
          <colgroup>
            <col style={{ width: besideText(set.picking.width) }} />
            {set.columns.map(({ title, width }) => (
              <col key={title} style={{ width: besideText(width) }} />
            ))}
          </colgroup>
          <GridHead set={set} total={count(total)} available={count(available)}>
            {!isOpenOrder && (
              <div className={styles.pick}>
                <HeaderCheckbox label={set.picking.title} hasOrderTypes={reply.hasOrderTypes} />
                <span className={styles.pickingTitle}>{set.picking.title}</span>
              </div>
            )}
          </GridHead>
          <tbody>
            <Gap rows={from} />
            {lots.slice(from, to).map((lot, position) => (
              <LotRow
                key={lot.id}
                lot={lot}
                index={from + position}
                set={set}
                terms={terms}
                onTell={setTold}
              />
            ))}
            <Gap rows={lots.length - to} />
          </tbody>
        </table>
      </div>
    </div>
  );
}

/** Keeps the room of rows that are not drawn. */
const Gap = ({ rows }: { rows: number }) =>
  rows > 0 && (
    <tr>
      <td className={styles.gap} style={{ height: rows * ROW_HEIGHT }} />
    </tr>
  );

/**
 * Both quantities arrive as finished texts, so the choice between whole shares and fractions stays
 * with the grid.
 */
interface GridHeadProps {
  set: GridSet;
  total: string;
  available: string;
  /** What stands over the quantities. */
  children: ReactNode;
}

/**
 * Draws the titles and, below them, the totals. Keys and test ids are made of row and column; the
 * picking column is column 0, so each other column has its position plus one. `available` stands
 * under the first of those columns, and the other cells of that row stay empty.
 */
function GridHead({ set, total, available, children }: GridHeadProps) {
  return (
    <thead>
      <tr className={styles.titles}>
        <th
          className={styles.picking}
          aria-label={set.picking.title}
          data-testid="grid-view-header-cell-0-0"
          data-key="0-0"
        >
          {children}
        </th>
        {set.columns.map(({ title, alignsRight }, position) => (
          <th
            key={title}
            data-testid={`grid-view-header-cell-0-${position + 1}`}
            data-key={`0-${position + 1}`}
            data-right={alignsRight || undefined}
          >
            {title}
          </th>
        ))}
      </tr>
      <tr className={styles.totals}>
        <th className={styles.picking} data-testid="grid-view-cell-1-0" data-key="1-0">
          <div className={styles.total}>
            <span>{t('detailView2.detailsGrid.column.total')}</span>
            <span>{total}</span>
          </div>
        </th>
        {set.columns.map(({ title }, position) => (
          <td
            key={title}
            data-testid={`grid-view-cell-1-${position + 1}`}
            data-key={`1-${position + 1}`}
            data-right
          >
            {position === 0 && available}
          </td>
        ))}
      </tr>
    </thead>
  );
}

/** Ticks all lots that can be ticked. Where the wizard picks them, it is only a mark. */
function HeaderCheckbox({ label, hasOrderTypes }: { label: string; hasOrderTypes: boolean }) {
  const { grantsSelectionMode, whenToSell } = useOrder();
  const { lots } = useSelection();
  const dispatch = useAppDispatch();
  // Locked lots count neither for the state of the box nor for what a click changes.
  const tickable = tickableLots(lots);
  // Selling all counts as the wizard's pick at the market price, or where the reply has no order
  // types to choose from. With order types and another choice, such as a limit, the ticks of the
  // lots decide.
  const isAllByWizard =
    grantsSelectionMode === SELECTION_MODE.ALL &&
    (!hasOrderTypes || whenToSell === ORDER_TYPE.AT_MARKET_PRICE);
  // `every` is true for an empty list, so without the check of the length a grid of locked lots
  // would look ticked. With 2 of 3 lots ticked the box is empty, and a click asks for all 3; with
  // 3 of 3 it takes the ticks away.
  const isChecked = isAllByWizard || (tickable.length > 0 && tickable.every(({ isSelected }) => isSelected));
  return (
    <label className={styles.tick}>
      <input
        type="checkbox"
        aria-label={label}
        data-testid="grid-view-header-checkbox-0-0"
        checked={isChecked}
        disabled={tickable.length === 0}
        onChange={() =>
          dispatch(
            tickLots(
              tickable.map(({ id }) => id),
              !isChecked,
            ),
          )
        }
      />
    </label>
  );
}

/**
 * Chooses the dialog by the kind of notice. A fault brings its own words, restrictions come from
 * the lot's row, and the other kinds have fixed texts.
 */
function LotDialog({ lot, notice, onClose }: ToldLot & { onClose: () => void }) {
  const restrictions = lot.row.grantRestrictionList;
  switch (notice.kind) {
    case 'fault':
      return (
        <GridDialog isError onClose={onClose}>
          {notice.text}
        </GridDialog>
      );
    case 'blocked':
      return <GridDialog onClose={onClose}>{t('transaction.sellShares.product.blocked')}</GridDialog>;
    case 'disposition':
      return (
        <GridDialog onClose={onClose}>
          {t('transaction.sellshares.hasdisposition.restrictionInfo')}
        </GridDialog>
      );
    case 'expiring':
      return (
        <GridDialog title={t('deailsView2.detailsGrid.expirationLabel')} onClose={onClose}>
          {t('deailsView2.detailsGrid.expirationMessage')}
        </GridDialog>
      );
    // Without a list that has entries no dialog is drawn. The check proves that it is a list, but
    // the cast takes the shape of its entries on trust.
    case 'restrictions':
      return (
        Array.isArray(restrictions) &&
        restrictions.length > 0 && (
          <GridDialog title={t('grid.modal.restrictions.modal.title')} onClose={onClose}>
            <RestrictionsList restrictions={restrictions as readonly Restriction[]} />
          </GridDialog>
        )
      );
  }
}
