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
      {/* The style sheet tells an empty input by its placeholder. */}
      <input placeholder=" " {...rest} id={id} className={classes(styles.input, className)} />
      <label htmlFor={labelFor} className={styles.label}>
        {label}
      </label>
    </>
  );
}
