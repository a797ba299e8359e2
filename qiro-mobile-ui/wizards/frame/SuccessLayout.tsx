import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { type ReactNode, useId } from 'react';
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
export function SuccessLayout({ picture, title, subtitle, children }: SuccessLayoutProps) {
  const subtitleId = useId();
  return (
    <div className={styles.page}>
      <img src={picture.src} alt={picture.alt} className={styles.picture} />
      <h1
        ref={takeLostFocus}
        tabIndex={-1}
        aria-describedby={subtitle ? subtitleId : undefined}
        className={styles.title}
      >
        {title}
      </h1>
      {subtitle && (
        <p id={subtitleId} className={styles.subtitle}>
          {subtitle}
        </p>
      )}
      <div className={styles.buttons}>{children}</div>
    </div>
  );
}

/** Stands in for it while the outcome is not known. */
export const SuccessFrame = ({ children }: { children: ReactNode }) => (
  <div className={styles.page}>{children}</div>
);
