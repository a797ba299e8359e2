/*
 * Draws the text that `currencyText` makes of the amount props in a single div. Those props are
 * taken out by name, so that only real HTML attributes reach the element.
 */
import type { HTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import { type CurrencyText, currencyText } from './currencyText.ts';
import styles from './renderers.module.css';

export interface RCurrencyProps extends CurrencyText, HTMLAttributes<HTMLDivElement> {}

/** An amount on one line. */
export function RCurrency({
  value,
  fractional,
  round,
  notAvailableLabel,
  symbol,
  position,
  className,
  ...rest
}: RCurrencyProps) {
  // `className` follows the spread and is joined with the own class, so a caller adds to the style
  // but can't drop it.
  return (
    <div data-testid="rcurrency-container" {...rest} className={classes(styles.value, className)}>
      {currencyText({ value, fractional, round, notAvailableLabel, symbol, position })}
    </div>
  );
}
