import type { ComponentProps, ReactNode } from 'react';
import { classes } from '../classes.ts';
import styles from './FloatingInput.module.css';

interface FloatingInputProps extends ComponentProps<'input'> {
  label: ReactNode;
  /** The id of the control that the label names, where it is not this input. */
  labelFor?: string;
}

/** An input that fills its box, with a label that stands in it and makes way for a value or the focus. */
export function FloatingInput({ label, id, labelFor = id, className, ...rest }: FloatingInputProps) {
  return (
    <>
      <label htmlFor={labelFor} className={styles.label}>
        <span>{label}</span>
      </label>
      {/* The style sheet tells an empty input by its placeholder. */}
      <input placeholder=" " {...rest} id={id} className={classes(styles.input, className)} />
      {(rest.disabled || rest.readOnly) && (
        <div className={styles.whole} aria-hidden>
          {rest.value}
        </div>
      )}
    </>
  );
}
