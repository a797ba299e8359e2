import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import type { ReactNode } from 'react';
import styles from './FooterButtons.module.css';

/** The buttons at the bottom of the page, side by side. */
export function FooterButtons({ children }: { children: ReactNode }) {
  return (
    <div className={styles.buttons} onClickCapture={stopSecondTap}>
      {children}
    </div>
  );
}
