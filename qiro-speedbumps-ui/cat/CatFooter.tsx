import type { ReactNode } from 'react';
import styles from './CatFooter.module.css';

/** The buttons at the bottom of the view. */
export function CatFooter({ children }: { children: ReactNode }) {
  return (
    <footer
      className={styles.footer}
      // The second tap of a double tap would press what the next screen has in the same place.
      onClickCapture={(event) => event.detail > 1 && event.stopPropagation()}
    >
      <div className={styles.row}>{children}</div>
    </footer>
  );
}
