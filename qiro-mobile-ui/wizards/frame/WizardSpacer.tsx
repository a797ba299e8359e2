import type { CSSProperties } from 'react';
import styles from './WizardSpacer.module.css';

export interface WizardSpacerProps {
  /** The lighter line of a wizard's first page. */
  isOnLandingPage?: boolean;
  /** "small" leaves some room and draws no line. */
  spacerType?: 'small';
  style?: CSSProperties;
}

/** Keeps the sections of a step apart. */
export const WizardSpacer = ({ isOnLandingPage, spacerType, style }: WizardSpacerProps) => (
  <hr
    className={styles.line}
    data-type={spacerType ?? (isOnLandingPage ? 'landing' : undefined)}
    style={style}
  />
);
