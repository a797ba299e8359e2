import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import styles from './BlankPage.module.css';

export interface BlankPageProps extends Omit<ComponentProps<'p'>, 'children'> {
  message: string;
}

/** What a page without content says in its place. */
export function BlankPage({ message, className, ...rest }: BlankPageProps) {
  return (
    <p {...rest} className={classes(styles.blank, className)}>
      {message}
    </p>
  );
}
