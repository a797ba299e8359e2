/*
 * Draws one line of a summary tab, with the type's name, its figures and an arrow, and the grey
 * bars shown in its place during loading. The whole row is clickable, and the caller decides
 * through `onSelect` where it leads.
 */
import { SkeletonPreloader } from '@zek/responsive-common-ui';
import { FieldLines } from '@zek/responsive-common-ui/records';
import type { HoldingSummary } from '#core/holdings/holdingSummary.ts';
import { RecordColumns, RecordRow, RowArrow } from '#core/lists/RecordRow.tsx';
import type { Field } from '#core/records/field.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import styles from './SummaryRow.module.css';

/**
 * Also part of the test ids, so renaming a value changes those too.
 */
type SummaryTab = 'awards' | 'shares';

export interface SummaryRowProps {
  tab: SummaryTab;
  fields: readonly Field<HoldingSummary>[];
  summary: HoldingSummary;
  isLast: boolean;
  onSelect: () => void;
}

/** What the participant holds of one type, and the way to its listing. */
export function SummaryRow({ tab, fields, summary, isLast, onSelect }: SummaryRowProps) {
  const context = useFieldContext();
  // Fields whose column the summary lacks are dropped instead of being drawn as missing. The check
  // is for the key, not the value, so a column that is present but null keeps its line.
  return (
    <RecordRow isLastElement={isLast} onClick={onSelect}>
      <RecordColumns data-testid={`${tab}summary-renderer-container`}>
        <div className={styles.lines}>
          <div className={styles.title}>{t.code(summary.displayName)}</div>
          <FieldLines
            fields={fields.filter(({ id }) => Object.hasOwn(summary, id))}
            record={summary}
            context={context}
          />
        </div>
      </RecordColumns>
      <RowArrow
        data-testid={line.marksRowArrows ? `arrow-${tab}-summary-renderer-${summary.id}` : undefined}
      />
    </RecordRow>
  );
}

/**
 * Width and height of each bar, in pixels; the first, taller one is in the place of the title. The
 * list never changes, so the index will do as a key.
 */
const bars = [
  [220, 20],
  [100, 12],
  [170, 12],
  [160, 12],
  [160, 12],
  [210, 12],
] as const;

/** Stands in for a row while the summaries load. */
export function SummaryPreloader() {
  return (
    <RecordRow>
      <RecordColumns data-testid="awardssummary-preloader-container">
        {bars.map(([width, height], index) => (
          <SkeletonPreloader key={index} className={styles.bar} style={{ width, height }} />
        ))}
      </RecordColumns>
    </RecordRow>
  );
}
