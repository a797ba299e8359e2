/*
 * Wraps the browser's select in the kit's label and chevron, and turns its change event into the
 * same value and label pair that the drawn menu reports. The select is controlled, so a choice
 * lasts only if the owner passes it back as `selectedValue`, which is matched by value alone here,
 * not by label.
 */
import { useId } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { Picture } from '../pictures/Picture.ts';
import { stateAttributes } from './field.ts';
import styles from './NativeSelect.module.css';
import type { SelectProps } from './select.ts';

/** A select that leaves its menu to the browser. */
export function NativeSelect({
  options,
  selectedValue = '',
  onChange,
  placeholder,
  dataTestId,
  ...states
}: SelectProps) {
  const id = useId();

  // The event carries only the value, so the label is looked up: '40' gives 'Austria' in a list of
  // countries, and the blank first option, matching nothing, gives an empty label.
  const choose = (value: string) => {
    const chosen = options.find(({ props }) => props.value === value);
    onChange({ value, label: chosen?.props.label ?? '' });
  };

  return (
    <div className={styles.control}>
      <label className={styles.label} htmlFor={id} data-raised={selectedValue !== '' || undefined}>
        {placeholder}
      </label>
      <img
        className={styles.chevron}
        src={Picture.ChevronDown}
        alt="Open select dropdown"
        aria-hidden="true"
      />
      <select
        id={id}
        className={styles.select}
        value={selectedValue}
        disabled={states.isDisabled}
        aria-invalid={states.isError}
        data-testid={innerTestId(dataTestId, '_select')}
        {...stateAttributes(states)}
        onChange={(event) => choose(event.target.value)}
      >
        <option value="" />
        {options.map(({ key, props: { value, label } }) => (
          <option key={key} value={value} data-testid={innerTestId(dataTestId, `_option-${value}`)}>
            {label}
          </option>
        ))}
      </select>
    </div>
  );
}
