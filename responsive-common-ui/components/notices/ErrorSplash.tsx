/*
 * Draws an error text as an alert, a button for another try and, on demand, a cancel button. The
 * element itself loads nothing: both buttons hand their clicks to the owner, who decides what
 * replaces the panel. The `passFocusOn` ref is attached to the outer box, so a `ref` is not among
 * the things a caller can set through the other props.
 */
import type { CSSProperties, HTMLAttributes, MouseEventHandler, ReactNode } from 'react';
import { IconButton } from '../buttons/IconButton.tsx';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { useFailedWait } from '../status/useWaiting.ts';
import styles from './ErrorSplash.module.css';
import { passFocusOn } from './passFocusOn.ts';

export interface ErrorSplashProps extends HTMLAttributes<HTMLDivElement> {
  error?: ReactNode;
  /**
   * When empty, the picture stays visible to screen readers and its alt text names the button;
   * with a label the picture is hidden from them.
   */
  btnLabel?: string;
  handleOnRefresh?: MouseEventHandler;
  /** The second button shows only with both a label and a handler. */
  cancelBtnLabel?: string;
  handleOnCancel?: MouseEventHandler;
  /**
   * Giving a style also drops the `apart` class from the cancel button.
   */
  cancelBtnStyle?: CSSProperties;
}

/** Stands in place of what could not be loaded, with a button to try again. */
export function ErrorSplash({
  error = '',
  btnLabel = '',
  handleOnRefresh,
  cancelBtnLabel,
  handleOnCancel,
  cancelBtnStyle,
  className,
  ...rest
}: ErrorSplashProps) {
  useFailedWait();
  return (
    <div {...rest} ref={passFocusOn} className={classes(styles.panel, className)}>
      <div role="alert" className={styles.error}>
        {error}
      </div>
      <IconButton className={styles.button} onClick={handleOnRefresh}>
        <img src={Icon.Refresh} alt="refresh" aria-hidden={Boolean(btnLabel)} />
        {btnLabel}
      </IconButton>
      {cancelBtnLabel && handleOnCancel && (
        <IconButton
          className={classes(styles.button, !cancelBtnStyle && styles.apart)}
          style={cancelBtnStyle}
          onClick={handleOnCancel}
        >
          {cancelBtnLabel}
        </IconButton>
      )}
    </div>
  );
}
