import { t } from '#core/texts/index.ts';
import styles from './SelectionDropdown.module.css';

export interface SelectionDropdownProps {
  id: string;
  label: string;
  value: string;
  options: readonly { code: string; label: string }[];
  onChoose: (code: string) => void;
  isDisabled?: boolean;
}

/** A list of choices under its question. */
export const SelectionDropdown = ({
  id,
  label,
  value,
  options,
  onChoose,
  isDisabled = false,
}: SelectionDropdownProps) => (
  <div className={styles.field}>
    <label htmlFor={id}>{label}</label>
    <select
      id={id}
      value={value || 'default'}
      disabled={isDisabled || options.length === 0}
      onChange={({ currentTarget }) => onChoose(currentTarget.value)}
    >
      <option value="default" disabled>
        {t('common.select.default')}
      </option>
      {options.map((option) => (
        <option key={option.code} value={option.code}>
          {option.label}
        </option>
      ))}
    </select>
  </div>
);
