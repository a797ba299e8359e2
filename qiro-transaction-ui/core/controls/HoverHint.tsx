import { type ReactNode, useState } from 'react';
import styles from './HoverHint.module.css';

export interface HoverHintProps {
  /** Why the control is closed; nothing where it is open. */
  text?: string;
  /** For a control at the bottom edge. */
  isAbove?: boolean;
  children: ReactNode;
}

/** Says why a control is closed, while a pointer or a finger is on it. */
export function HoverHint({ text, isAbove = false, children }: HoverHintProps) {
  const [isPointedAt, setIsPointedAt] = useState(false);
  return (
    <div
      className={styles.control}
      // Browsers send "over", but no "enter", where the control appears below a pointer that rests.
      onPointerOver={() => setIsPointedAt(true)}
      onPointerLeave={() => setIsPointedAt(false)}
    >
      {children}
      {isPointedAt && text && (
        <div role="tooltip" className={styles.hint} data-above={isAbove || undefined} data-qa="lblTipSelAcc">
          {text}
        </div>
      )}
    </div>
  );
}
