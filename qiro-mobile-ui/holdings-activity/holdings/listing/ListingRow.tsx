/*
 * Draws one record as a row: the date line with its menu, up to three groups of fields, and beside
 * them a button that opens the details. The listing says which fields and which date to show,
 * while the page hands in the menu's actions and what the button does. All groups share one field
 * context, and only the middle one passes a prefix for test ids.
 */
import { FieldLines } from '@zek/responsive-common-ui/records';
import { RecordRow, RowArrow } from '#core/lists/RecordRow.tsx';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import type { RecordMenuItem } from '../actions/useRecordActions.ts';
import type { Holding } from '../holding.ts';
import type { Listing } from '../holdingsFamily.ts';
import styles from './ListingRow.module.css';
import { RecordKebabMenu } from './RecordKebabMenu.tsx';

interface ListingRowProps<Row extends Holding> {
  listing: Listing<Row>;
  record: Row;
  isLast: boolean;
  actions: readonly RecordMenuItem[];
  onOpen: () => void;
}

/** One record of a listing. */
export function ListingRow<Row extends Holding>({
  listing: { row, dateOf },
  record,
  isLast,
  actions,
  onOpen,
}: ListingRowProps<Row>) {
  const context = useFieldContext();
  // Stays undefined for a listing without connected records, and the menu then takes its default
  // of false. The ids are strings, which is why the record's id is converted before the
  // comparison.
  const connectedIds = useAppSelector((state) => row.selectConnectedIds?.(state));

  return (
    <RecordRow isListing isLastElement={isLast} className={styles.row}>
      <div className={styles.content} data-testid={row.testId}>
        <RecordKebabMenu
          label={t(row.dateLabel)}
          date={dateOf(record)}
          hasRestrictions={record.hasRestrictions}
          isConnected={connectedIds?.includes(String(record.id))}
          actions={actions}
        />
        {row.identity && <FieldLines fields={row.identity} record={record} context={context} />}
        <FieldLines fields={row.fields} record={record} context={context} testIdPrefix="record-wrapper-" />
        <FieldLines fields={row.values} record={record} context={context} />
      </div>
      <button
        type="button"
        className={styles.open}
        aria-label={t('holdings.actions.VIEW_DETAILS')}
        data-testid={line.marksRowArrows ? row.arrowTestId : undefined}
        onClick={onOpen}
      >
        <RowArrow />
      </button>
    </RecordRow>
  );
}
