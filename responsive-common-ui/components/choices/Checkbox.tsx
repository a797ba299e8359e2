/*
 * Draws a tick box from two sibling labels, one around the input and its checkmark, the other
 * around the text. The ticked state belongs to the caller: a tap only reports through `onClick`,
 * and the box changes once `checked` does.
 */
import { type ChangeEventHandler, type HTMLAttributes, type ReactNode, useId } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './Checkbox.module.css';

export interface CheckboxProps extends Omit<HTMLAttributes<HTMLDivElement>, 'children' | 'onClick'> {
  checked: boolean;
  label: ReactNode;
  /**
   * Wired to the change event of the input, so the Space key calls it as well as a tap.
   */
  onClick: ChangeEventHandler<HTMLInputElement>;
  /** Whether a tap on the label counts as one on the box. */
  markOnLabelClick: boolean;
  disabled?: boolean;
  /** The label takes the font of what surrounds it. */
  inheritFont?: boolean;
  /**
   * Counts only where kitLine.sizesCheckboxes is on; elsewhere the box is drawn as small.
   */
  size?: 'big' | 'small';
}

/** A box to tick, with its label. */
export function Checkbox({
  checked,
  label,
  onClick,
  markOnLabelClick,
  disabled = false,
  inheritFont = false,
  size = 'small',
  className,
  ...rest
}: CheckboxProps) {
  const id = useId();
  // The input is named through this id, since without markOnLabelClick the text label has no
  // htmlFor to tie it to the box.
  const labelId = `${id}-label`;

  return (
    <div
      data-testid="checkbox-container"
      {...rest}
      className={classes(styles.checkbox, className)}
      data-kit={kitLine.release}
      data-size={kitLine.sizesCheckboxes ? size : 'small'}
      data-inherits-font={(kitLine.sizesCheckboxes && inheritFont) || undefined}
      data-disabled={disabled || undefined}
    >
      <label className={styles.box} data-testid="checkbox" data-shows-focus>
        <input
          id={id}
          type="checkbox"
          aria-labelledby={labelId}
          checked={checked}
          disabled={disabled}
          onChange={onClick}
        />
        {checked && <img src={Icon.CheckmarkThick} alt="checkmark" />}
      </label>
      <label
        id={labelId}
        htmlFor={markOnLabelClick ? id : undefined}
        className={styles.label}
        data-testid="checkbox-label"
        data-touch-area={markOnLabelClick || undefined}
      >
        {label}
      </label>
    </div>
  );
}
