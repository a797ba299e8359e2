import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import type { ReactNode } from 'react';
import styles from './SuccessLayout.module.css';

export interface SuccessLayoutProps {
  /** Says in a word what the picture shows. */
  picture: { src: string; alt: string };
  title: ReactNode;
  subtitle?: ReactNode;
  /** The buttons below. */
  children: ReactNode;
}

/** A picture and a sentence in the middle of the page, with what to press next. */
export const SuccessLayout = ({ picture, title, subtitle, children }: SuccessLayoutProps) => (
  <div className={styles.page}>
    <img src={picture.src} alt={picture.alt} className={styles.picture} />
    <h1 ref={takeLostFocus} tabIndex={-1} className={styles.title}>
      {title}
    </h1>
    {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
    <div className={styles.buttons}>{children}</div>
  </div>
);

/** Stands in for it while the outcome is not known. */
export const SuccessFrame = ({ children }: { children: ReactNode }) => (
  <div className={styles.page}>{children}</div>
);
