import type { ComponentProps } from 'react';
import { classes } from '../classes.ts';
import styles from './IconButton.module.css';

export interface IconButtonProps extends ComponentProps<'button'> {
  /** The address of a picture to show before the text. */
  iconSrc?: string;
}

/** A button that looks like a link. */
export function IconButton({ children, iconSrc, className, ...rest }: IconButtonProps) {
  return (
    <button type="button" data-touch-area {...rest} className={classes(styles.button, className)}>
      {iconSrc && <img src={iconSrc} alt="button icon" aria-hidden={Boolean(children)} />}
      {children}
    </button>
  );
}
