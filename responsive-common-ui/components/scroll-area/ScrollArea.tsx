import type { ComponentProps } from 'react';
import { classes } from '../classes.ts';
import styles from './ScrollArea.module.css';

/** The arrow keys scroll what has the focus. */
const keyboardStop = { tabIndex: 0 } as const;

/**
 * What scrolls, also by keyboard where it holds nothing that takes the focus: up and down, unless its class says
 * otherwise.
 */
export const ScrollArea = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...keyboardStop} {...rest} className={classes(styles.area, className)} />
);
