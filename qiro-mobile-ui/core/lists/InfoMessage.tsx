import { Icon } from '@zek/responsive-common-ui/icon';
import type { CSSProperties, ReactNode } from 'react';
import styles from './InfoMessage.module.css';

export interface InfoMessageProps {
  label: ReactNode;
  style?: CSSProperties;
}

/** A message in the middle of a place that has nothing else to show. */
export function InfoMessage({ label, style }: InfoMessageProps) {
  return (
    <div className={styles.message} style={style}>
      <div className={styles.badge}>
        <img src={Icon.Info} alt="information icon" />
      </div>
      <div className={styles.label}>{label}</div>
    </div>
  );
}
