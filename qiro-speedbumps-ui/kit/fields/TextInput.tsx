import { type KeyboardEvent, useId, useState } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { Picture } from '../pictures/Picture.ts';
import { type FieldStates, stateAttributes } from './field.ts';
import styles from './TextInput.module.css';

export interface TextInputProps extends FieldStates {
  /** A password is hidden until the visibility button is pressed. */
  type?: 'text' | 'password';
  /** Stands in the field's line while that is empty, above it otherwise. */
  placeholder?: string;
  value?: string;
  onChange?: (value: string) => void;
  onEnterPress?: (value: string) => void;
  /** Called by the clear button, which only a text with this callback has. */
  onClear?: () => void;
  maxLength?: number;
  isLoading?: boolean;
  dataTestId?: string;
}

/** A line of text whose label rises when there is something to read or the field has the focus. */
export function TextInput({
  type = 'text',
  placeholder,
  value = '',
  onChange,
  onEnterPress,
  onClear,
  maxLength = 30,
  isLoading,
  dataTestId,
  ...states
}: TextInputProps) {
  const id = useId();
  const [isRevealed, setIsRevealed] = useState(false);

  // Lasts until the field is left empty: the label stays up while the owner clears a text.
  const [isInUse, setIsInUse] = useState(false);
  const isRaised = value !== '' || isInUse;
  // A label that was never up is not seen to come down.
  const [hasRisen, setHasRisen] = useState(false);
  if (isRaised && !hasRisen) {
    setHasRisen(true);
  }

  if (isLoading) {
    return <SkeletonPreloader style={{ height: 62 }} />;
  }

  const handleKeyDown = (event: KeyboardEvent) => {
    // On-screen keyboards report no physical key.
    if ((event.code || event.key) === 'Enter') {
      onEnterPress?.(value);
    }
  };

  return (
    <div className={styles.box} data-testid={dataTestId} {...stateAttributes(states)}>
      <label
        className={styles.label}
        htmlFor={id}
        data-raised={hasRisen ? isRaised : undefined}
        data-testid={innerTestId(dataTestId, `_label${isRaised ? '-focused' : ''}`)}
      >
        {placeholder}
      </label>
      <div className={styles.row}>
        <input
          id={id}
          className={styles.input}
          type={isRevealed ? 'text' : type}
          placeholder={placeholder}
          value={value}
          maxLength={maxLength}
          aria-invalid={states.isError}
          disabled={states.isDisabled}
          data-testid={innerTestId(dataTestId, '_input')}
          onChange={(event) => onChange?.(event.target.value)}
          onKeyDown={handleKeyDown}
          onClick={() => setIsInUse(true)}
          onFocus={() => setIsInUse(true)}
          onBlur={() => setIsInUse(value !== '')}
        />
        {type === 'password' && (
          <button
            type="button"
            className={styles.button}
            aria-label="toggle password visibility"
            aria-pressed={isRevealed}
            disabled={states.isDisabled}
            data-testid={innerTestId(
              dataTestId,
              `_password-visibility-toggle-${isRevealed ? '-visible' : '-hidden'}`,
            )}
            onClick={() => setIsRevealed(!isRevealed)}
          >
            <img
              src={isRevealed ? Picture.EyeOpen : Picture.EyeCrossedOut}
              alt="toggle password visibility"
              aria-hidden="true"
            />
          </button>
        )}
        {type === 'text' && onClear && (
          <button
            type="button"
            className={styles.button}
            aria-label="clear text field"
            disabled={states.isDisabled}
            data-testid={innerTestId(dataTestId, '_input-clear')}
            onClick={() => onClear()}
          >
            <img src={Picture.Clear} alt="clear" aria-hidden="true" />
          </button>
        )}
      </div>
    </div>
  );
}
