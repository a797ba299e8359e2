import type { ComponentProps } from 'react';
import { classes } from '../classes.ts';
import styles from './ScrollArea.module.css';

/** Without a name, a screen reader would read out all that is in the area. */
type Named = { 'aria-label': string } | { 'aria-labelledby': string };

export type ScrollAreaProps = ComponentProps<'section'> & Named;

/** The arrow keys scroll what has the focus. */
const keyboardStop = { tabIndex: 0 } as const;

/** An area that scrolls, also by keyboard: up and down, unless its class says otherwise. */
export const ScrollArea = ({ className, ...rest }: ScrollAreaProps) => (
  <section {...keyboardStop} {...rest} className={classes(styles.area, className)} />
);
