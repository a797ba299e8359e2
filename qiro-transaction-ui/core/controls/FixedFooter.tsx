import type { ReactNode } from 'react';
import styles from './FixedFooter.module.css';

/** The buttons of a step, at the bottom edge of the screen. */
export const FixedFooter = ({ children }: { children: ReactNode }) => (
  <footer className={styles.footer}>{children}</footer>
);
