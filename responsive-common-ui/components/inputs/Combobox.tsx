import { type HTMLAttributes, type ReactNode, useId } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './Combobox.module.css';
import { ErrorMessage } from './ErrorMessage.tsx';
import { FloatingInput } from './FloatingInput.tsx';
import box from './InputBox.module.css';

interface ComboboxEntry {
  id: string | number;
  name: string;
}

export interface ComboboxProps
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children' | 'id' | 'onChange' | 'placeholder'> {
  /** The id of the box. */
  uniqueID: string;
  data: readonly ComboboxEntry[];
  /** Receives the chosen entry's id, or the empty text for the empty option. */
  onChange: (id: string) => void;
  selected?: string | number;
  /** The floating label. */
  placeholder: ReactNode;
  isValid?: boolean;
  errorMessage?: string;
  isEmptyOptionRendered?: boolean;
}

/** A tall box that opens the phone's own list of choices. */
export function Combobox({
  uniqueID,
  data,
  onChange,
  selected = '',
  placeholder,
  isValid = true,
  errorMessage = '',
  isEmptyOptionRendered = false,
  className,
  ...rest
}: ComboboxProps) {
  const listId = useId();
  const errorId = useId();
  const chosen = data.find(({ id }) => String(id) === String(selected));
  const onlyEntry = data.length === 1 && !isEmptyOptionRendered ? data[0] : undefined;

  return (
    <>
      <div
        {...rest}
        id={uniqueID}
        className={classes(box.box, styles.box, className)}
        data-invalid={!isValid || undefined}
        data-shows-focus
      >
        <select
          id={listId}
          className={box.list}
          data-testid="select"
          aria-describedby={isValid ? undefined : errorId}
          aria-invalid={!isValid}
          value={chosen?.id ?? ''}
          onChange={(event) => onChange(event.target.value)}
        >
          {isEmptyOptionRendered ? (
            <option value="" data-testid="select-option-empty" />
          ) : (
            // Without it the list would start on its first entry, and choosing that one would change nothing.
            !chosen && <option value="" disabled hidden />
          )}
          {data.map(({ id, name }) => (
            <option key={id} value={id} data-testid="select-option">
              {name}
            </option>
          ))}
        </select>
        {/* Shows the label and the choice; what is tapped is the unseen list over it. */}
        <FloatingInput
          disabled
          aria-hidden
          label={placeholder}
          labelFor={listId}
          value={(onlyEntry ?? chosen)?.name ?? ''}
        />
        <img
          className={styles.chevron}
          src={Icon.ChevronDown}
          alt="chevron"
          aria-hidden
          data-testid="chevron"
        />
      </div>
      {!isValid && <ErrorMessage id={errorId} errorMessage={errorMessage} />}
    </>
  );
}
