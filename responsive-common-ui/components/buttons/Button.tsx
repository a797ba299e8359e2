import type { ButtonHTMLAttributes, ReactNode } from 'react';
import { classes } from '../classes.ts';
import styles from './Button.module.css';

export interface ButtonProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'children' | 'onClick'> {
  label?: ReactNode;
  onClick: () => void;
  /** The one action that the screen is for. */
  primary?: boolean;
}

/** A button as wide as its container. With `aria-disabled` it does nothing either, but keeps the focus. */
export function Button({ label, onClick, primary = false, className, ...rest }: ButtonProps) {
  return (
    <button
      type="button"
      {...rest}
      className={classes(styles.button, className)}
      data-primary={primary || undefined}
      onClick={() => {
        if (!isTrue(rest['aria-disabled'])) onClick();
      }}
    >
      {label}
    </button>
  );
}

const isTrue = (attribute: boolean | 'true' | 'false' | undefined) => String(attribute) === 'true';
