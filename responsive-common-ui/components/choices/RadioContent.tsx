import type { CSSProperties, ReactNode } from 'react';
import { useIsDrawn } from '../useIsDrawn.ts';
import styles from './RadioContent.module.css';

/** Milliseconds that the style sheet takes to open or close the content. */
const SLIDE_TIME = 200;

interface RadioContentProps {
  isShown: boolean;
  /** Whether a tap has made the choice. Only then the content slides: it must not move under a finger otherwise. */
  isTapped: boolean;
  style?: CSSProperties;
  children: ReactNode;
}

/** What a choice holds under its name; it leaves the page once it has slid shut. */
export function RadioContent({ isShown, isTapped, style, children }: RadioContentProps) {
  const isDrawn = useIsDrawn(isShown, SLIDE_TIME);
  return (
    isDrawn &&
    (isShown || isTapped) && (
      <div className={styles.slide} inert={!isShown} data-tapped={isTapped || undefined}>
        <div className={styles.content}>
          <div className={styles.inner} style={style}>
            {children}
          </div>
        </div>
      </div>
    )
  );
}
