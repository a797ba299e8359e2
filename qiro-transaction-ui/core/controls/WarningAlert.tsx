/*
 * Draws a box with a warning icon, a title and the content given to it, and holds no state.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import type { CSSProperties, ReactNode } from 'react';
import styles from './WarningAlert.module.css';

export interface WarningAlertProps {
  title: string;
  children: ReactNode;
  /**
   * Goes on the outer box beside its class, for adjustments where the alert is placed.
   */
  style?: CSSProperties;
}

/** Tells of something that bars or limits transactions. */
export const WarningAlert = ({ title, children, style }: WarningAlertProps) => (
  <div className={styles.box} style={style}>
    <img src={Icon.IconWarn} alt="warning icon" />
    <div>
      <div className={styles.title}>{title}</div>
      <div>{children}</div>
    </div>
  </div>
);
