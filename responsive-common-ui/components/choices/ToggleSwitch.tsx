/*
 * Draws an on/off switch as a checkbox inside a label, so that a tap anywhere on the label works
 * it. It keeps no state: `toggleState` decides its look, and `onToggleChange` asks the caller to
 * change that.
 */
import type { ChangeEventHandler, CSSProperties, LabelHTMLAttributes } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './ToggleSwitch.module.css';

export interface ToggleSwitchProps extends Omit<LabelHTMLAttributes<HTMLLabelElement>, 'children'> {
  toggleState: boolean;
  onToggleChange: ChangeEventHandler<HTMLInputElement>;
  toggleStyle?: CSSProperties;
  /** Stands beside the switch and names it; without it, `aria-label` or `aria-labelledby` does. */
  sideText?: string;
}

/** A switch between on and off. */
export function ToggleSwitch({
  toggleState,
  onToggleChange,
  toggleStyle,
  sideText = '',
  className,
  style,
  'aria-label': label,
  'aria-labelledby': labelledBy,
  ...rest
}: ToggleSwitchProps) {
  // The two aria names are taken out of `rest` because they must sit on the input, while `rest`
  // goes to the label. Where both styles set a property, toggleStyle wins.
  return (
    <label {...rest} className={classes(styles.toggle, className)} style={{ ...style, ...toggleStyle }}>
      <input
        type="checkbox"
        className={styles.track}
        aria-label={label}
        aria-labelledby={labelledBy}
        checked={toggleState}
        onChange={onToggleChange}
      />
      {kitLine.labelsSwitches && <img src={Icon.CheckmarkThick} alt="" />}
      {kitLine.labelsSwitches && sideText && <span className={styles.text}>{sideText}</span>}
    </label>
  );
}
