/*
 * Draws a labelled select that turns the caller's code into a position for the page, and the
 * chosen position back into a code. The caller owns the value: a choice shows only after it
 * returns through the props.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import type { ReactNode } from 'react';
import { t } from '#core/texts/index.ts';
import styles from './SelectionDropdown.module.css';

export interface SelectionDropdownProps {
  id: string;
  label: string;
  /** Stands beside the label. */
  help?: ReactNode;
  /**
   * A code that matches no option, such as an empty string before any choice, shows the default
   * prompt.
   */
  value: string;
  /** Null keeps the place of an option that is not offered. */
  options: readonly ({ code: string; label: string } | null)[];
  onChoose: (code: string) => void;
  isDisabled?: boolean;
  hasError?: boolean;
}

/** A list of choices under its question. On the page, options are known by their places. */
export const SelectionDropdown = ({
  id,
  label,
  help,
  value,
  options,
  onChoose,
  isDisabled = false,
  hasError = false,
}: SelectionDropdownProps) => {
  // Null entries are skipped when drawing but still counted. With options A, null, B and the value
  // B, the place is 2, B's option carries index 2, and choosing it reads entry 2 again.
  const place = options.findIndex((option) => option?.code === value);
  return (
    <div className={styles.field}>
      <div className={styles.question}>
        <label htmlFor={id}>{label}</label>
        {help}
      </div>
      <div className={styles.list}>
        <select
          id={id}
          data-error={hasError || undefined}
          value={place < 0 ? 'default' : place}
          disabled={isDisabled || options.length === 0}
          onChange={({ currentTarget }) => onChoose(options[Number(currentTarget.value)]?.code ?? '')}
        >
          <option value="default" disabled>
            {t('common.select.default')}
          </option>
          {options.map(
            (option, index) =>
              option && (
                <option key={option.code} value={index}>
                  {option.label}
                </option>
              ),
          )}
        </select>
        <img src={Icon.ChevronDown} alt="" />
      </div>
    </div>
  );
};
