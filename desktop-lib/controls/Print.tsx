/*
 * A button with a printer icon that logs the action and then opens the browser's print dialog.
 * Callers can replace its aria-label, but not its type or its click handler.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { saveUserActivity } from '@zek/responsive-common-ui/user-activity';
import type { ComponentProps } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import styles from './Print.module.css';
import { pageName } from './pageName.ts';

export interface PrintProps extends Omit<ComponentProps<'button'>, 'children' | 'onClick'> {
  /** The size of the icon. */
  width?: number | string;
  height?: number | string;
}

/** Prints the page, and tells the activity log so. */
export function Print({ className, width = 20, height = 20, ...rest }: PrintProps) {
  return (
    <button
      aria-label="print-button"
      {...rest}
      type="button"
      className={classes(styles.print, className)}
      onClick={() => {
        // Logged first, because window.print() can hold up the script until the dialog closes. On
        // /app/awards.html the entry is "awards/print/actionPrint".
        saveUserActivity(`${pageName()}/print/actionPrint`);
        window.print();
      }}
    >
      <SpriteIcon name="printer" width={width} height={height} />
    </button>
  );
}
