/*
 * Draws a check box from a native input and a focusable box, both inside one label. It holds no
 * state: each press only calls onChange, and the owner must pass the new checked value back. A
 * pointer click reaches the input through the label and arrives as a change event, while a key
 * goes from the box or the text straight to the callback.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { type ComponentProps, type KeyboardEvent, type SyntheticEvent, useId } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import { isPress } from './pressable.ts';
import './Checkbox.css';

export interface CheckboxProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  label?: string;
  /** Called when somebody wants the other state, by pointer or key. */
  onChange: (event: SyntheticEvent<HTMLElement>) => void;
  /** Whether the label's text switches the state too. */
  onLabelClick?: boolean;
}

/** A check box that shows the state it is given. */
export function Checkbox({
  checked = false,
  disabled = false,
  label,
  onChange,
  onLabelClick = true,
  className,
  ...rest
}: CheckboxProps) {
  const id = `checkbox-item${useId()}`;
  const tabIndex = disabled ? -1 : 0;
  const handleKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    // The span is disabled only by ARIA, which blocks no events, so the key handler has to check
    // for itself.
    if (!isPress(event) || disabled) return;
    event.preventDefault();
    // This passes a keyboard event, not a change event, so owners should flip their own state
    // rather than read target.checked.
    onChange(event);
  };

  const boxProps: ComponentProps<'span'> = {
    role: 'checkbox',
    'aria-checked': checked,
    'aria-disabled': disabled,
    'aria-label': rest['aria-label'],
    'aria-labelledby': label ? id : undefined,
    tabIndex,
    onKeyDown: handleKeyDown,
  };
  // With onLabelClick off, clicks and pressing keys on the text are swallowed, but Tab still moves
  // on.
  const labelProps: ComponentProps<'span'> = {
    role: 'button',
    tabIndex,
    onClick: onLabelClick ? undefined : stopPropagation,
    onKeyDown: onLabelClick ? handleKeyDown : (event) => isPress(event) && stopPropagation(event),
  };
  return (
    <label
      id={id}
      className={classes('custom-checkbox', className)}
      data-unique="gc-checkbox-label-container"
    >
      <input
        {...rest}
        type="checkbox"
        tabIndex={-1}
        className="custom-checkbox--input"
        aria-labelledby={id}
        checked={checked}
        disabled={disabled}
        onChange={onChange}
        data-unique="gc-checkbox-input"
      />
      <span {...boxProps} className="custom-checkbox--box" data-unique="gc-checkbox-box">
        {checked && <SpriteIcon name="tick-done" className="custom-checkbox--icon" />}
      </span>
      {label && (
        <span
          {...labelProps}
          className={classes('custom-checkbox--label', onLabelClick && 'custom-checkbox--clickable-label')}
          data-unique="gc-checkbox-label-name"
        >
          {label}
        </span>
      )}
    </label>
  );
}

/** Keeps an event from the elements around, and from what the browser would do with it. */
export function stopPropagation(event: SyntheticEvent): false {
  event.stopPropagation();
  // Stopping propagation alone would not do: a click inside a label switches its input as the
  // browser's default action.
  event.preventDefault();
  return false;
}
