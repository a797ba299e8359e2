import { type ReactNode, useEffect, useRef } from 'react';
import styles from './OptionRadio.module.css';

export interface OptionRadioProps {
  /** Says which options belong together. */
  group: string;
  value: string;
  selectedValue: string;
  name: string;
  onChoose: (value: string) => void;
  isDisabled?: boolean;
  /** What the data collector knows the option by. */
  dataCollection?: string;
  /** Stands under the name: an explanation, a warning, or finer choices. */
  children?: ReactNode;
}

/** One of several options. The chosen one comes into view. */
export function OptionRadio({
  group,
  value,
  selectedValue,
  name,
  onChoose,
  isDisabled = false,
  dataCollection,
  children,
}: OptionRadioProps) {
  const option = useRef<HTMLDivElement>(null);
  const isChosen = selectedValue.toLowerCase() === value.toLowerCase();
  useEffect(() => {
    if (isChosen) option.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [isChosen]);

  return (
    <div ref={option} className={styles.option} data-disabled={isDisabled || undefined}>
      <label>
        <input
          type="radio"
          id={group}
          name={group}
          value={value}
          checked={isChosen}
          disabled={isDisabled}
          data-unique={dataCollection}
          data-dccontent={dataCollection}
          data-dctype="radio"
          onChange={() => onChoose(value)}
        />
        <span>{name}</span>
      </label>
      {children && <div className={styles.more}>{children}</div>}
    </div>
  );
}
