import { classes } from '@zek/responsive-common-ui/classes';
import type { HTMLAttributes, ReactNode } from 'react';
import styles from './RecordRow.module.css';

interface RecordRowProps extends HTMLAttributes<HTMLElement> {
  /** The last row has no line below it. */
  isLastElement?: boolean;
  /** The row belongs to a listing of one kind of holdings, whose line starts further in. */
  isListing?: boolean;
}

/** The frame of one record in a list. With `onClick` the whole row is a button. */
export function RecordRow({
  isLastElement = false,
  isListing = false,
  onClick,
  className,
  ...rest
}: RecordRowProps) {
  const row = {
    'data-testid': 'item-wrapper',
    ...rest,
    className: classes(styles.row, className),
    'data-last': isLastElement || undefined,
    'data-listing': isListing || undefined,
  };
  return onClick ? <button type="button" {...row} onClick={onClick} /> : <div {...row} />;
}

interface RecordColumnsProps extends HTMLAttributes<HTMLDivElement> {
  /** What stands in the right column; without it the left one takes the full width. */
  end?: ReactNode;
}

/** The content of a row: lines on the left and, aligned to the right edge, on the right. */
export function RecordColumns({ children, end, className, ...rest }: RecordColumnsProps) {
  return (
    <div {...rest} className={classes(styles.columns, className)} data-full-width={!end || undefined}>
      <div className={styles.column}>{children}</div>
      {end && <div className={classes(styles.column, styles.end)}>{end}</div>}
    </div>
  );
}

/** Marks a row as the way into a record's details. */
export function RowArrow(props: { 'data-testid'?: string }) {
  // No `img`, for the reason in the style sheet, but still found by its `alt`, for which a `span` has no type.
  const picture = { ...props, alt: 'arrow right' };
  return <span {...picture} className={styles.arrow} aria-hidden />;
}
