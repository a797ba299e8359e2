/*
 * Draws a controlled input together with its hint and error. The owner holds the text: each change
 * goes out through handleOnChange and shows only once it comes back as text. Hint and error share
 * one container that describes the input to assistive technology.
 */
import { type CSSProperties, type HTMLAttributes, useId } from 'react';
import { classes } from '../classes.ts';
import { ErrorMessage } from './ErrorMessage.tsx';
import { selectOnEntry } from './selectOnEntry.ts';
import styles from './TextInput.module.css';

export interface TextInputProps extends HTMLAttributes<HTMLDivElement> {
  text: string;
  handleOnChange: (text: string) => void;
  isValid?: boolean;
  /**
   * Required, yet shown only while isValid is false, so an owner can pass it at all times.
   */
  errorMessage: string;
  inputType?: string;
  rightToLeft?: boolean;
  disabled?: boolean;
  /** A hint under the input. */
  info?: string;
  styleInfo?: CSSProperties;
  styleErrorMessage?: CSSProperties;
}

/** A plain boxed input. It has no label of its own: name it with `aria-label` or `aria-labelledby`. */
export function TextInput({
  text,
  handleOnChange,
  isValid = true,
  errorMessage,
  inputType = 'text',
  inputMode = 'text',
  rightToLeft = false,
  disabled = false,
  info = '',
  styleInfo,
  styleErrorMessage,
  className,
  'aria-label': label,
  'aria-labelledby': labelledBy,
  ...rest
}: TextInputProps) {
  // Joins the input to its notes through aria-describedby. The container is drawn even when empty,
  // so the reference has a target in every state.
  const notesId = useId();

  // The remaining attributes land on the outer box, not on the input. That is why the two naming
  // attributes and inputMode are taken out above and set on the input itself.
  return (
    <div {...rest} className={classes(styles.field, className)}>
      <div className={styles.box}>
        <input
          className={styles.input}
          data-testid="input-field"
          aria-label={label}
          aria-labelledby={labelledBy}
          aria-describedby={notesId}
          aria-invalid={!isValid}
          type={inputType}
          inputMode={inputMode}
          dir={rightToLeft ? 'rtl' : 'ltr'}
          disabled={disabled}
          value={text}
          onFocus={selectOnEntry}
          onChange={(event) => handleOnChange(event.target.value)}
        />
        {disabled && inputType === 'text' && (
          <div className={styles.whole} aria-hidden>
            {text}
          </div>
        )}
      </div>
      <div id={notesId}>
        {info && (
          <div className={styles.info} style={styleInfo}>
            {info}
          </div>
        )}
        {!isValid && <ErrorMessage errorMessage={errorMessage} styleErrorMessage={styleErrorMessage} />}
      </div>
    </div>
  );
}
