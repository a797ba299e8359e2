/*
 * Draws a labelled checkbox that holds no state: a click or Enter calls `onChange`, and the tick
 * moves only when the owner passes a new `checked`. Remaining properties are spread onto the field
 * first, so an `id` or `onKeyDown` among them is overridden by the component's own.
 */
import { type InputHTMLAttributes, type ReactNode, useId } from 'react';
import { onEnter } from '../keys.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import styles from './Checkbox.module.css';

/** Remaining properties go to the field. */
export interface CheckboxProps extends Omit<InputHTMLAttributes<HTMLInputElement>, 'onChange' | 'className'> {
  /** Called when the box is to be ticked or cleared, which is left to the owner. */
  onChange: () => void;
  /** The label. */
  children?: ReactNode;
  isError?: boolean;
  /**
   * Puts a grey placeholder in place of both box and label.
   */
  isLoading?: boolean;
  dataTestId?: string;
}

/** A box to tick. */
export function Checkbox({
  checked = false,
  onChange,
  children,
  disabled = false,
  isError = false,
  style,
  isLoading,
  dataTestId,
  ...rest
}: CheckboxProps) {
  // Stands before the early return because React needs the same hooks in the same order on each
  // render.
  const id = useId();
  if (isLoading) {
    return <SkeletonPreloader style={{ width: 18, height: 18, ...style }} />;
  }
  // With 'terms' the ids are 'terms', 'terms-input' and 'terms-label'. Without one they are
  // 'checkbox-container', 'checkbox-input' and 'checkbox-label'.
  const testIdBase = dataTestId ?? 'checkbox';
  return (
    <div
      className={styles.row}
      style={style}
      data-disabled={disabled || undefined}
      data-testid={dataTestId ?? 'checkbox-container'}
    >
      <input
        {...rest}
        id={id}
        className={styles.box}
        type="checkbox"
        checked={checked}
        disabled={disabled}
        aria-invalid={isError}
        data-testid={`${testIdBase}-input`}
        onChange={onChange}
        onKeyDown={onEnter(onChange)}
      />
      {children && (
        <label htmlFor={id} className={styles.label} data-testid={`${testIdBase}-label`}>
          {children}
        </label>
      )}
    </div>
  );
}
