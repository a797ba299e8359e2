/*
 * Shows the switch table as groups of radio buttons and hands each choice to the owner of the
 * situation, since nothing is stored here.
 */
import styles from './SituationSwitches.module.css';
import { type Situation, SWITCHES, type SwitchName } from './situation.ts';

interface SituationSwitchesProps {
  situation: Situation;
  onChange: (situation: Situation) => void;
}

/**
 * Object.keys gives plain strings, hence the cast. The order of the table is the order of the
 * rows.
 */
const names = Object.keys(SWITCHES) as SwitchName[];

/** One row of options for each switch. */
export function SituationSwitches({ situation, onChange }: SituationSwitchesProps) {
  // A choice passes on a whole new situation: "Slow" under "Services" copies the present one and
  // replaces services with "slow".
  return names.map((name) => (
    <fieldset key={name} className={styles.switch}>
      <legend>{SWITCHES[name].label}</legend>
      {Object.entries<string>(SWITCHES[name].options).map(([option, label]) => (
        <label key={option}>
          <input
            type="radio"
            name={name}
            checked={situation[name] === option}
            onChange={() => onChange({ ...situation, [name]: option })}
          />
          {label}
        </label>
      ))}
    </fieldset>
  ));
}
