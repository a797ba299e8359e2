/*
 * Renders a text input in a box, with an optional clear button and notes beneath it. The owner
 * holds the value; typing and clearing both go through `change`, which updates the local count and
 * reports the new text. The notes hold the remaining characters, the error and a small message,
 * and the input refers to them by id for screen readers.
 */
import { type HTMLAttributes, type InputHTMLAttributes, type ReactNode, useRef, useState } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './CustomInput.module.css';
import { ErrorMessage } from './ErrorMessage.tsx';
import { FloatingInput } from './FloatingInput.tsx';
import box from './InputBox.module.css';
import { selectOnEntry } from './selectOnEntry.ts';

export interface CustomInputProps extends Omit<HTMLAttributes<HTMLDivElement>, 'children' | 'onChange'> {
  value: string;
  onChange: (value: string) => void;
  label: ReactNode;
  /** The id of the input itself. */
  uniqueID: string;
  inputType?: string;
  /**
   * Spread after the defaults, so it can replace the type, the length limit, the ARIA attributes
   * and the focus handler. The id, label, value and change handler come later and cannot be
   * replaced from here.
   */
  inputProps?: InputHTMLAttributes<HTMLInputElement>;
  /** How many characters the input takes, and the text after the number of those left. */
  charCounter?: { len: number; message?: string } | null;
  /**
   * Only when this is false does `errorMessage` show.
   */
  isValid?: boolean;
  errorMessage?: string;
  bgColor?: string;
  showClearBtn?: boolean;
  /** What the button is called that clears the field. */
  clearLabel?: string;
  smallMessage?: string;
}

/** A tall input box with a floating label. */
export function CustomInput({
  value,
  onChange,
  label,
  uniqueID,
  inputType = 'text',
  inputProps,
  charCounter = null,
  isValid = true,
  errorMessage = '',
  bgColor,
  showClearBtn = false,
  clearLabel = typeof label === 'string' ? `Clear ${label}` : 'Clear',
  smallMessage = '',
  className,
  style,
  ...rest
}: CustomInputProps) {
  // Lets the clear button hand the focus back to the input.
  const input = useRef<HTMLInputElement>(null);
  // Counts what was entered here: a value that was there before takes nothing off the limit.
  const [enteredLength, setEnteredLength] = useState(0);
  // With nothing to clear, or in a disabled input, the button is left out entirely.
  const canClear = showClearBtn && value !== '' && !inputProps?.disabled;
  // Built from `uniqueID`, which therefore has to be unique in the page.
  const notesId = `${uniqueID}-notes`;

  function change(newValue: string) {
    // Takes the length of the whole new text, not of the added part: with a limit of 10, `abc`
    // leaves 7, and clearing brings back 10.
    setEnteredLength(newValue.length);
    onChange(newValue);
  }

  return (
    <>
      <div
        {...rest}
        className={classes(box.box, styles.box, className)}
        style={{ background: bgColor, ...style }}
        data-kit={kitLine.release}
        data-invalid={!isValid || undefined}
        data-clearable={canClear || undefined}
      >
        <FloatingInput
          ref={input}
          type={inputType}
          maxLength={charCounter?.len}
          aria-describedby={notesId}
          aria-invalid={!isValid}
          onFocus={selectOnEntry}
          {...inputProps}
          id={uniqueID}
          label={label}
          value={value}
          onChange={(event) => change(event.target.value)}
        />
        {canClear && (
          <button
            type="button"
            aria-label={clearLabel}
            className={styles.clear}
            data-testid="clear-btn"
            onClick={() => {
              // Goes through `change` so that the count returns to 0 as well. The button
              // disappears once the owner passes the empty value back, and the focus would be lost
              // with it if it were not moved to the input.
              change('');
              input.current?.focus();
            }}
          >
            <img src={Icon.CloseMark} alt="close" />
          </button>
        )}
      </div>
      <div id={notesId} className={styles.notes}>
        {charCounter?.message && (
          <div className={styles.note}>
            {charCounter.len - enteredLength} {charCounter.message}
          </div>
        )}
        {!isValid && <ErrorMessage errorMessage={errorMessage} />}
        {smallMessage && <div className={styles.note}>{smallMessage}</div>}
      </div>
    </>
  );
}
