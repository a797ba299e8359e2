import type { HTMLAttributes, ReactNode } from 'react';
import styles from './LabelValue.module.css';

export interface LabelValueProps extends HTMLAttributes<HTMLDivElement> {
  label: ReactNode;
  /** "-" stands for an empty value. */
  value: ReactNode;
}

/** A value that can only be read, under its name. */
export function LabelValue({ label, value, ...rest }: LabelValueProps) {
  return (
    <div {...rest}>
      <div className={styles.label}>{label}</div>
      <div className={styles.value}>{value || '-'}</div>
    </div>
  );
}
