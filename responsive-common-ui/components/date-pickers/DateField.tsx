/*
 * Shows a date as a button that holds a label, the formatted date and a calendar picture. It keeps
 * no state: the owner passes the date in and learns of a press through `onOpen`. Without a date
 * the value is marked empty and, where `kitLine.adaptsDateFields` is on, shows the pattern in
 * capitals.
 */
import type { ButtonHTMLAttributes, CSSProperties, ReactNode } from 'react';
import { formatDate } from '../../dates/datePattern.ts';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import box from '../inputs/InputBox.module.css';
import styles from './DateField.module.css';

interface DateFieldProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  date: Date | null;
  dateFormat: string;
  label: ReactNode;
  onOpen: () => void;
  containerStyle?: CSSProperties;
  isError?: boolean;
}

/** The date in a box that opens the calendar. */
export function DateField({
  date,
  dateFormat,
  label,
  onOpen,
  containerStyle,
  isError = false,
  className,
  style,
  ...rest
}: DateFieldProps) {
  // The order of the attributes decides who wins. `rest` may replace the test id, but the class,
  // style and click come after it.
  return (
    <button
      type="button"
      aria-haspopup="dialog"
      data-testid="date-picker-container"
      {...rest}
      className={classes(box.box, styles.field, className)}
      style={{ ...style, ...containerStyle }}
      data-kit={kitLine.release}
      data-invalid={isError || undefined}
      onClick={onOpen}
    >
      <span className={styles.form} data-testid="date-picker-form">
        <span className={box.label} data-testid="date-picker-label">
          {label}
        </span>
        <span className={box.value} data-testid="date-picker-input" data-empty={!date || undefined}>
          {date ? formatDate(date, dateFormat) : kitLine.adaptsDateFields && dateFormat.toUpperCase()}
        </span>
      </span>
      <img src={Icon.Calendar} alt="calendar-icon" aria-hidden />
    </button>
  );
}
