/*
 * Draws one lot as a table row: first what is taken of it, then the columns of the set, some with
 * a mark that can be tapped. Ticks and typed quantities go to the store and come back through
 * `lot`; the row itself only remembers whether someone is typing. Faults and marks go up through
 * `onTell`, so the row opens no dialog. A fault is held back during typing and told when the field
 * is left.
 */
import { formatDateToLocale } from '@zek/responsive-common-ui/format';
import { selectOnEntry } from '@zek/responsive-common-ui/select-on-entry';
import { memo, useState } from 'react';
import type { JudgedLot, Terms } from '#core/selection/lotRules.ts';
import { useAppDispatch } from '#core/state.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import type { GridColumn, GridSet } from './gridColumns.ts';
import { ClockMark, RestrictionMark } from './marks.tsx';
import { describeFault, explainFault, tickLots, typeQuantity } from './pickLots.ts';
import styles from './SelectionGrid.module.css';

/** What the grid can tell about a lot. */
export type LotNotice = { kind: 'fault'; text: string } | { kind: LotMark };

/**
 * `MARK_NAMES` must have an entry for each of these, or it no longer compiles.
 */
type LotMark = 'restrictions' | 'disposition' | 'blocked' | 'expiring';

/** A lot about which something is told. */
export interface ToldLot {
  lot: JudgedLot;
  notice: LotNotice;
}

export interface LotRowProps {
  lot: JudgedLot;
  index: number;
  set: GridSet;
  terms: Terms;
  /**
   * Should stay the same function between renders: `memo` compares the props by identity, and a
   * new function would draw every row again.
   */
  onTell: (told: ToldLot) => void;
}

/** A lot of which the participant takes all, a part or nothing. */
export const LotRow = memo(function LotRow({ lot, index, set, terms, onTell }: LotRowProps) {
  const dispatch = useAppDispatch();
  const [isTyping, setIsTyping] = useState(false);
  const { id, isSelected, isLocked, isProductBlocked, written } = lot;
  // Half a number is not called wrong: whoever types 11 where 10.125 are available sees no fault
  // until the field is left.
  const fault = isTyping ? null : describeFault(lot, terms);
  // Names both the tick and the field, such as "Number of Shares, 3/5/2024". A lot whose date
  // cannot be written goes by its number.
  const name = `${set.picking.title}, ${formatDateToLocale(lot.date, 'en') ?? lot.number}`;
  // Row and column as in "1-0". The picking cell takes column 0, so the cells of the set below
  // start at 1.
  const place = `${index}-0`;

  // Inside the timeout `isTyping` still has the value from the render in which the field was left,
  // although it has been set to false by then. That is how a first leave after typing differs from
  // a later one without typing.
  const judge = (field: HTMLInputElement) => {
    setIsTyping(false);
    // First let the tap that has left the field do its work, such as ticking another lot.
    setTimeout(() => {
      // Looked up only now, after the tap has been handled, so it judges the lot as it stands
      // then. No text means there is nothing to tell.
      const text = dispatch(explainFault(id));
      if (!text) return;
      // Once closed, the dialog gives the focus back to the field with the wrong quantity. Whoever leaves the field
      // again without typing is not held there.
      if (isTyping) field.focus({ preventScroll: true });
      onTell({ lot, notice: { kind: 'fault', text } });
    });
  };

  return (
    <tr className={styles.row} data-restricted={lot.hasRestrictions || undefined}>
      <th scope="row" className={styles.picking} data-testid={`grid-view-cell-${place}`} data-key={place}>
        {set.picking.look === 'text' ? (
          <div className={styles.fixedQuantity}>{written}</div>
        ) : (
          <div className={styles.pick}>
            {set.picking.look === 'open' && (
              <label className={styles.tick}>
                <input
                  type="checkbox"
                  aria-label={name}
                  data-testid={`grid-view-checkbox-${place}`}
                  checked={isSelected}
                  disabled={isLocked}
                  onChange={() => dispatch(tickLots([id], !isSelected))}
                />
              </label>
            )}
            <input
              type="text"
              inputMode="decimal"
              autoComplete="off"
              aria-label={name}
              aria-invalid={fault !== null || undefined}
              aria-description={fault ?? undefined}
              className={styles.quantity}
              data-testid={`grid-view-input-${place}`}
              value={written === 0 ? '' : written}
              disabled={isLocked || isProductBlocked || !isSelected}
              onFocus={selectOnEntry}
              onChange={({ currentTarget }) => {
                // Set with each change, so a field that was already found wrong loses its fault as
                // soon as it is corrected, and is judged afresh on leaving.
                setIsTyping(true);
                dispatch(typeQuantity(id, currentTarget.value));
              }}
              onBlur={({ currentTarget }) => judge(currentTarget)}
            />
          </div>
        )}
      </th>
      {set.columns.map((column, position) => (
        <LotCell
          key={column.title}
          lot={lot}
          column={column}
          place={`${index}-${position + 1}`}
          onTell={onTell}
        />
      ))}
    </tr>
  );
});

/** What the marks of a lot are called. */
const MARK_NAMES = {
  restrictions: 'grid.modal.restrictions.modal.title',
  disposition: 'grid.modal.restrictions.modal.title',
  blocked: 'grid.modal.restrictions.modal.title',
  expiring: 'deailsView2.detailsGrid.expirationLabel',
} as const satisfies Record<LotMark, TextKey>;

interface LotCellProps {
  lot: JudgedLot;
  column: GridColumn;
  place: string;
  onTell: LotRowProps['onTell'];
}

function LotCell({ lot, column, place, onTell }: LotCellProps) {
  // The notice decides what the button is called and tells, the column which sign it bears. Three
  // kinds of notice therefore share the restriction sign.
  const notice = noticeAt(lot, column);
  return (
    <td
      data-testid={`grid-view-body-cell-${place}`}
      data-key={place}
      data-right={column.alignsRight || undefined}
    >
      {column.text(lot)}
      {notice && (
        <button
          type="button"
          aria-label={t(MARK_NAMES[notice.kind])}
          className={styles.mark}
          data-testid={`grid-view-cell-${column.mark}-${place}`}
          data-touch-area
          onClick={() => onTell({ lot, notice })}
        >
          {column.mark === 'clock' ? <ClockMark /> : <RestrictionMark />}
        </button>
      )}
    </td>
  );
}

/** What the mark of a column tells about a lot; nothing where the lot carries none. */
function noticeAt(lot: JudgedLot, { mark }: GridColumn): { kind: LotMark } | null {
  // Only a real `true` counts; a missing value or a text gives no clock.
  if (mark === 'clock') return lot.row.grantExpiringSoonEnabled === true ? { kind: 'expiring' } : null;
  if (mark !== 'restriction') return null;
  // A block of the whole product goes first: a lot that is blocked and also has restrictions of
  // its own tells about the block.
  if (lot.isProductBlocked) return { kind: 'blocked' };
  return lot.hasRestrictions ? { kind: lot.isDispositionBarred ? 'disposition' : 'restrictions' } : null;
}
