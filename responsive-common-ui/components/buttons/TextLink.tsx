import type { ComponentProps } from 'react';
import { classes } from '../classes.ts';
import styles from './TextLink.module.css';

/** A link in a text that the phone app, or the page itself, follows. */
export const TextLink = ({ className, ...rest }: ComponentProps<'button'>) => (
  <button type="button" data-touch-area {...rest} className={classes(styles.link, className)} />
);
