import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import type { ReactNode } from 'react';
import styles from './CatFooter.module.css';

/** The buttons at the bottom of the view. */
export function CatFooter({ children }: { children: ReactNode }) {
  return (
    <footer className={styles.footer} onClickCapture={stopSecondTap}>
      <div className={styles.row}>{children}</div>
    </footer>
  );
}
