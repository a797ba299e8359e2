import { type ReactNode, useEffect, useId, useRef } from 'react';
import { line } from '#line';
import { HoverHint } from './HoverHint.tsx';
import styles from './OptionRadio.module.css';

export interface OptionRadioProps {
  /** Says which options belong together. */
  group: string;
  /** That of the group, unless it is given. */
  id?: string;
  value: string;
  selectedValue: string;
  name: string;
  onChoose: (value: string) => void;
  isDisabled?: boolean;
  /** Why a disabled option cannot be chosen. */
  hint?: string;
  /** What the data collector knows the option by. */
  dataCollection?: string;
  /** An explanation or a warning under the name, and heard with it. */
  description?: ReactNode;
  /** Finer choices under it. */
  children?: ReactNode;
}

/** One of several options. In some releases the chosen one scrolls to the middle of the screen. */
export function OptionRadio({
  group,
  id = group,
  value,
  selectedValue,
  name,
  onChoose,
  isDisabled = false,
  hint,
  dataCollection,
  description,
  children,
}: OptionRadioProps) {
  const descriptionId = useId();
  const option = useRef<HTMLDivElement>(null);
  const isChosen = selectedValue.toLowerCase() === value.toLowerCase();
  useEffect(() => {
    // A limit that is typed elsewhere on the page can unlock this option. The page must not jump away from that
    // field.
    if (line.centersChoices && isChosen && !option.current?.dataset.disabled)
      option.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [isChosen]);

  return (
    <div ref={option} className={styles.option} data-disabled={isDisabled || undefined}>
      <HoverHint text={isDisabled ? hint : undefined}>
        <label className={styles.label}>
          <input
            type="radio"
            id={id}
            name={group}
            value={value}
            checked={isChosen}
            disabled={isDisabled}
            aria-describedby={description ? descriptionId : undefined}
            data-unique={dataCollection}
            data-dccontent={dataCollection}
            data-dctype="radio"
            onChange={() => onChoose(value)}
          />
          <span>{name}</span>
        </label>
      </HoverHint>
      {(description || children) && (
        <div className={styles.more}>
          {description && <div id={descriptionId}>{description}</div>}
          {children}
        </div>
      )}
    </div>
  );
}
