import type { ComponentProps, ReactNode } from 'react';
import styles from './FloatingInput.module.css';

interface FloatingInputProps extends ComponentProps<'input'> {
  label: ReactNode;
  /** The id of the control that the label names, where it is not this input. */
  labelFor?: string;
}

/** An input that fills its box, with a label that stands in it and makes way for a value or the focus. */
export function FloatingInput({ label, id, labelFor = id, ...rest }: FloatingInputProps) {
  return (
    <>
      {/* The style sheet tells an empty input by its placeholder. */}
      <input placeholder=" " {...rest} id={id} className={styles.input} />
      <label htmlFor={labelFor} className={styles.label}>
        {label}
      </label>
    </>
  );
}
