/*
 * Draws a record as a row, and a placeholder of the same build while the list loads. Both take
 * their content from the list's layout: fields or bars on the left and, if the layout has an end
 * field, a column on the right. The row hands its record to the caller on a tap; the placeholder
 * takes no tap and has no arrow.
 */
import { FieldLines, type SkeletonBar, SkeletonBars, showFields } from '@zek/responsive-common-ui/records';
import { RecordColumns, RecordRow, RowArrow } from '#core/lists/RecordRow.tsx';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { line } from '#line';
import styles from './ActivityRow.module.css';
import type { ActivityRowLayout } from './activityList.ts';

interface ActivityRowProps<Row extends object> {
  layout: ActivityRowLayout<Row>;
  record: Row;
  isLast: boolean;
  onSelect: (record: Row) => void;
}

/** One record of an activity list; a tap anywhere on it chooses the record. */
export function ActivityRow<Row extends object>({ layout, record, isLast, onSelect }: ActivityRowProps<Row>) {
  // One context serves the lines and the end value, so both are formatted alike.
  const context = useFieldContext();
  // Without an end field, both the column class and the right side drop out.
  const { fields, end, testId, arrowTestId } = layout;
  return (
    <RecordRow isLastElement={isLast} onClick={() => onSelect(record)}>
      <RecordColumns
        className={end && styles.columns}
        data-lines={fields.length}
        data-testid={testId}
        end={
          end &&
          showFields([end], record, context).map(({ id, label, value }) => (
            <div key={id} className={styles.end}>
              <div className={styles.value}>{value}</div>
              {label}
            </div>
          ))
        }
      >
        <div className={styles.lines}>
          <FieldLines fields={fields} record={record} context={context} />
        </div>
      </RecordColumns>
      <RowArrow data-testid={line.marksRowArrows ? arrowTestId : undefined} />
    </RecordRow>
  );
}

/**
 * Two bars, as the end column of a loaded row has a value with its label below.
 */
const endBars: readonly SkeletonBar[] = [
  [90, 18, 6],
  [90, 16, 0],
];

/** Stands in for a row while the list loads. */
export function ActivityRowPreloader<Row extends object>({ layout }: { layout: ActivityRowLayout<Row> }) {
  return (
    <RecordRow>
      <RecordColumns
        className={layout.end && styles.columns}
        data-testid={layout.preloaderTestId}
        end={layout.end && <SkeletonBars bars={endBars} />}
      >
        <SkeletonBars bars={layout.bars} />
      </RecordColumns>
    </RecordRow>
  );
}
