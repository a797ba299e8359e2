import { type CSSProperties, type HTMLAttributes, type ReactNode, useId, useState } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { FloatingInput } from '../inputs/FloatingInput.tsx';
import box from '../inputs/InputBox.module.css';
import styles from './TypedDateField.module.css';
import { addSlash, readTypedDate, writeTypedDate } from './typedDate.ts';

interface TypedDateFieldProps extends HTMLAttributes<HTMLDivElement> {
  date: Date | null;
  label: ReactNode;
  /** Receives every edit: the date read from the text, and the text. */
  onType: (date: Date | null, text: string) => void;
  onOpen: () => void;
  disabled?: boolean;
  containerStyle?: CSSProperties;
  isError?: boolean;
}

/** A box to type the date in, with a button that opens the calendar. */
export function TypedDateField({
  date,
  label,
  onType,
  onOpen,
  disabled = false,
  containerStyle,
  isError = false,
  className,
  style,
  ...rest
}: TypedDateFieldProps) {
  const id = useId();
  const given = writeTypedDate(date);
  const [lastGiven, setLastGiven] = useState(given);
  const [text, setText] = useState(given);

  // A new date from the owner replaces the text, but not while it only repeats what is being typed.
  if (given !== lastGiven) {
    setLastGiven(given);
    if (given !== writeTypedDate(readTypedDate(text))) setText(given);
  }

  function type(typed: string) {
    const newText = addSlash(typed, text);
    setText(newText);
    onType(readTypedDate(newText), newText);
  }

  return (
    <div
      data-testid="keyboard-picker-container"
      {...rest}
      className={classes(box.box, styles.field, className)}
      style={{ ...style, ...containerStyle }}
      data-invalid={isError || undefined}
    >
      <FloatingInput
        id={id}
        label={label}
        placeholder="MM/DD/YYYY"
        inputMode="numeric"
        autoComplete="off"
        maxLength={10}
        aria-invalid={isError}
        disabled={disabled}
        value={text}
        onChange={(event) => type(event.target.value)}
      />
      <button
        type="button"
        className={styles.open}
        aria-label="Change date"
        aria-haspopup="dialog"
        disabled={disabled}
        onClick={onOpen}
      >
        <img src={Icon.Calendar} alt="" />
      </button>
    </div>
  );
}
