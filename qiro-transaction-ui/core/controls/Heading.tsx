/*
 * Draws a heading whose HTML element and data-priority both follow from one number, so that rank
 * and look stay in step.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import styles from './Heading.module.css';

export interface HeadingProps extends ComponentProps<'h1'> {
  priority?: 1 | 2 | 3 | 4 | 5 | 6;
}

/** A heading in the size of its rank. */
export function Heading({ priority = 5, className, ...rest }: HeadingProps) {
  // Priority 2 gives "h2". The const assertion keeps the type to the six heading names, which JSX
  // needs to accept it as an element.
  const Element = `h${priority}` as const;
  // The class and data-priority come after the caller's props, so these cannot replace them. A
  // caller's class is joined to the heading's own.
  return <Element {...rest} className={classes(styles.heading, className)} data-priority={priority} />;
}
