/*
 * Shows an error icon with a message beside it and passes the same message to useFault on each
 * render.
 */
import type { CSSProperties, HTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { useFault } from '../status/useFault.ts';
import styles from './ErrorMessage.module.css';

export interface ErrorMessageProps extends HTMLAttributes<HTMLDivElement> {
  errorMessage?: string;
  styleErrorMessage?: CSSProperties;
}

/** The line that says what is wrong with the control above it. */
export function ErrorMessage({
  errorMessage = '',
  styleErrorMessage,
  style,
  className,
  ...rest
}: ErrorMessageProps) {
  useFault(errorMessage);
  // The other attributes come first, so a caller can replace the test id, while class and styles
  // are merged. Where both styles set a property, styleErrorMessage wins over style.
  return (
    <div
      data-testid="error-message"
      {...rest}
      className={classes(styles.error, className)}
      style={{ ...style, ...styleErrorMessage }}
    >
      <img src={Icon.IconError} alt="error" />
      <span>{errorMessage}</span>
    </div>
  );
}
