/*
 * Draws a switch from a native checkbox with the role of a switch and a `<label>` as its track, so
 * a click on the track reaches the field. It holds no state: the owner answers `onChange` with a
 * new `checked`. The text in `label` is shown beside the track and also names the field.
 */
import { type ChangeEvent, type CSSProperties, type ReactNode, useId } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { onEnter } from '../keys.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import styles from './Toggle.module.css';

export interface ToggleProps {
  checked?: boolean;
  /** Called when the switch is to be flipped, which is left to the owner. */
  onChange: (event?: ChangeEvent<HTMLInputElement>) => void;
  /** Stands beside the switch. */
  label?: string;
  /** Short content inside the track while the switch is on. */
  customOnIcon?: ReactNode;
  /**
   * The counterpart of `customOnIcon` while the switch is off.
   */
  customOffIcon?: ReactNode;
  /**
   * Used only while the switch is off and not disabled.
   */
  customOffBackgroundColor?: string;
  isDisabled?: boolean;
  isError?: boolean;
  isLoading?: boolean;
  /**
   * Goes to the field, not to the row around it.
   */
  style?: CSSProperties;
  dataTestId?: string;
}

/** A switch that is on or off. */
export function Toggle({
  checked = false,
  onChange,
  label,
  customOnIcon,
  customOffIcon,
  customOffBackgroundColor,
  isDisabled = false,
  isError = false,
  isLoading = false,
  style,
  dataTestId,
}: ToggleProps) {
  // Each switch needs an id of its own, or a click on one track would flip another.
  const id = useId();
  if (isLoading) {
    return <SkeletonPreloader style={{ width: 56, height: 32, borderRadius: 100 }} />;
  }
  // Undefined sets no inline colour and leaves the track to the style sheet. Given 'red', an
  // enabled switch is red while off and loses that colour once it is on or disabled.
  const background = checked || isDisabled ? undefined : customOffBackgroundColor;
  return (
    <div className={styles.row} data-testid={innerTestId(dataTestId, '-container')}>
      <input
        id={id}
        className={styles.field}
        type="checkbox"
        role="switch"
        checked={checked}
        aria-checked={checked}
        disabled={isDisabled}
        aria-label={label}
        aria-invalid={isError}
        style={style}
        data-testid={dataTestId}
        onChange={onChange}
        onKeyDown={onEnter(onChange)}
      />
      <label htmlFor={id} className={styles.track} style={{ background }}>
        <span className={styles.text} aria-hidden="true">
          {checked ? customOnIcon : customOffIcon}
        </span>
      </label>
      {label && <span className={styles.label}>{label}</span>}
    </div>
  );
}
