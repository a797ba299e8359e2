/*
 * Draws a native button whose kind and transparency reach the stylesheet as data attributes, or a
 * skeleton while it loads. Props it does not name pass through to the element.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import type { ButtonHTMLAttributes, ReactElement } from 'react';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import styles from './Button.module.css';

export const BUTTON_TYPE = { PRIMARY: 'primary', SECONDARY: 'secondary', TERTIARY: 'tertiary' } as const;

export interface ButtonProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'children'> {
  buttonType?: (typeof BUTTON_TYPE)[keyof typeof BUTTON_TYPE];
  text?: string;
  /** An element, or the address of an image. */
  withIcon?: ReactElement | string;
  /** Only for the secondary kind. */
  isTransparent?: boolean;
  isLoading?: boolean;
  dataTestId?: string;
}

/** A button with a caption, an icon or both. */
export function Button({
  buttonType = BUTTON_TYPE.PRIMARY,
  text,
  withIcon,
  isTransparent = false,
  isLoading = false,
  disabled = false,
  className,
  style,
  dataTestId,
  ...rest
}: ButtonProps) {
  // The caller's style is spread last and may override the height of 48, but the other attributes
  // and handlers are not passed on to the skeleton.
  if (isLoading) {
    return <SkeletonPreloader style={{ height: 48, borderRadius: 4, ...style }} />;
  }
  // Order matters here: `rest` comes after `type`, so a caller can ask for a submit button, but
  // before the class, tab index and label, which a caller's own attributes therefore cannot
  // replace.
  return (
    <button
      type="button"
      data-testid={dataTestId}
      {...rest}
      className={classes(styles.button, className)}
      data-type={buttonType}
      data-transparent={(buttonType === BUTTON_TYPE.SECONDARY && isTransparent) || undefined}
      tabIndex={disabled ? -1 : 0}
      disabled={disabled}
      aria-label={text || 'button'}
      style={style}
    >
      {typeof withIcon === 'string' ? (
        <img src={withIcon} alt={text} width={24} height={24} aria-hidden="true" />
      ) : (
        withIcon
      )}
      {text && <span className={styles.caption}>{text}</span>}
    </button>
  );
}
