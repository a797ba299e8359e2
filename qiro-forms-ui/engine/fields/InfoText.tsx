/*
 * Draws a paragraph in the shared text style; a class from the caller is added to that style.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import type { HTMLAttributes } from 'react';
import styles from './InfoText.module.css';

/** A paragraph that explains something. */
export function InfoText({ className, ...rest }: HTMLAttributes<HTMLParagraphElement>) {
  return <p {...rest} className={classes(styles.text, className)} />;
}
