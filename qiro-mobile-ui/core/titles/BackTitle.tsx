import { classes } from '@zek/responsive-common-ui/classes';
import type { HTMLAttributes } from 'react';
import { BackButton } from './BackButton.tsx';
import styles from './BackTitle.module.css';
import { ScreenTitle } from './ScreenTitle.tsx';

interface BackTitleProps extends HTMLAttributes<HTMLDivElement> {
  /** Called with a tap on the arrow or on the title. */
  onClick?: () => void;
}

/** The title of a screen behind the arrow that leads back. */
export const BackTitle = ({ children, className, ...rest }: BackTitleProps) => (
  <div role="presentation" {...rest} className={classes(styles.group, className)}>
    <BackButton />
    <ScreenTitle>{children}</ScreenTitle>
  </div>
);
