import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import './Button.css';

export interface ButtonProps extends Omit<ComponentProps<'button'>, 'type' | 'children'> {
  label?: string;
  /** "primary" for the one action that a page is for, "blank" for an icon without its label. */
  type?: 'standard' | 'primary' | 'blank' | (string & {});
  /** Has no effect: pages size their buttons themselves. */
  size?: string;
  /** The icon before the label. */
  icon?: string;
  dataUnique?: string;
}

/** The library's button. */
export function Button({
  label = '',
  type = 'standard',
  size: _size,
  icon,
  className,
  disabled = false,
  dataUnique,
  ...rest
}: ButtonProps) {
  const mark = `${type}-${label.toLowerCase()}`;
  const isBlank = type === 'blank';
  return (
    <button
      {...rest}
      type="button"
      disabled={disabled}
      tabIndex={disabled ? -1 : 0}
      aria-label={rest['aria-label'] ?? (isBlank && label ? label : undefined)}
      className={classes('gc-btn', disabled && 'disabled', type, className)}
      data-unique={dataUnique || `gc-btn-${mark}`}
      data-dctype="button"
    >
      {icon && (
        <span
          className={classes('gc-btn-icon-wrapper', disabled && 'disabled')}
          data-unique={`gc-btn-icon-wrapper-${mark}`}
        >
          <SpriteIcon
            name={icon}
            className={`gc-btn-icon kol-icon-${icon}`}
            data-unique={`gc-btn-icon-${icon}-${mark}`}
          />
        </span>
      )}
      <span
        className={classes('gc-btn-label', icon && !isBlank && 'with-icon')}
        data-unique={`gc-btn-label-${mark}`}
      >
        {!isBlank && label}
      </span>
    </button>
  );
}
