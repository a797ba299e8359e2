import type { ReactNode } from 'react';
import styles from './FixedFooter.module.css';

/** The buttons of a step, at the bottom edge of the screen. */
export const FixedFooter = ({ children }: { children: ReactNode }) => (
  <footer ref={makeRoom} className={styles.footer}>
    {children}
  </footer>
);

/** Tells the page how much of its end lies under the footer, which grows with enlarged text. */
function makeRoom(footer: HTMLElement): () => void {
  const { style } = document.documentElement;
  const observer = new ResizeObserver(() =>
    style.setProperty('--kol-footer-height', `${footer.offsetHeight}px`),
  );
  observer.observe(footer);
  return () => {
    observer.disconnect();
    style.removeProperty('--kol-footer-height');
  };
}
