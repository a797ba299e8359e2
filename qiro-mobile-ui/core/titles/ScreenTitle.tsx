import { classes } from '@zek/responsive-common-ui/classes';
import type { HTMLAttributes } from 'react';
import { takePageFocus } from '#core/transitions/pageFocus.ts';
import styles from './ScreenTitle.module.css';

/** What a screen is about. Keyboard and screen reader go on from there once the screen before is gone. */
export const ScreenTitle = ({ className, ...rest }: HTMLAttributes<HTMLHeadingElement>) => (
  <h1 {...rest} ref={takePageFocus} tabIndex={-1} className={classes(styles.title, className)} />
);

/** The title of a screen whose tabs already tell the eye where it is: only screen readers say it. */
export const UnseenTitle = ({ children }: { children: string }) => (
  <h1 ref={takePageFocus} tabIndex={-1} className={styles.unseen}>
    {children}
  </h1>
);
