import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import styles from './ButtonRow.module.css';

/** Buttons that share a row. Where their words find no room in it, they stand below each other. */
export const ButtonRow = ({ className, ...rest }: ComponentProps<'div'>) => (
  <div {...rest} className={classes(styles.row, className)} />
);
