import type { HTMLAttributes } from 'react';
import { RDATE_DEFAULTS } from '../../tokens/elementConstants.ts';
import { classes } from '../classes.ts';
import { dateText } from './dateText.ts';
import styles from './renderers.module.css';

export interface RDateProps extends HTMLAttributes<HTMLElement> {
  /** A `DateArray`; anything else shows `notAvailableLabel`. */
  value?: unknown;
  notAvailableLabel?: number | string;
  /** A mobile layout, in which the date is never a link. */
  isMobileView?: boolean;
  isLink?: boolean;
  /** Month and day with two digits. */
  leadZero?: boolean;
  link?: string;
  target?: string;
}

/** A date on one line, which may be a link. */
export function RDate({
  value,
  notAvailableLabel = RDATE_DEFAULTS.NOT_AVAILABLE,
  isMobileView = false,
  isLink = false,
  leadZero = false,
  link = '#',
  target = '_blank',
  className,
  ...rest
}: RDateProps) {
  const text = dateText(value, leadZero) ?? notAvailableLabel;
  return isLink && !isMobileView ? (
    <a
      data-testid="rdate-container"
      {...rest}
      className={classes(styles.value, styles.link, className)}
      href={link}
      target={target}
      rel="noopener noreferrer"
    >
      {text}
    </a>
  ) : (
    <div data-testid="rdate-container" {...rest} className={classes(styles.value, className)}>
      {text}
    </div>
  );
}
