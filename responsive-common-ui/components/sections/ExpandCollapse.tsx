/*
 * A button with the title flips a state held here, and the `Foldable` below follows it. The block
 * starts closed, and its owner can neither open it nor learn that it opened.
 */
import { type HTMLAttributes, useState } from 'react';
import { Icon } from '../icon/Icon.ts';
import styles from './ExpandCollapse.module.css';
import { Foldable } from './Foldable.tsx';

export interface ExpandCollapseProps extends HTMLAttributes<HTMLDivElement> {
  /**
   * Taken out of the rest, so it doesn't become the div's native tooltip.
   */
  title: string;
}

/** A title line that opens and closes the block below it. */
export function ExpandCollapse({ title, children, ...rest }: ExpandCollapseProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <div {...rest}>
      <button type="button" aria-expanded={isOpen} className={styles.button} onClick={() => setOpen(!isOpen)}>
        <img src={Icon.ArrowDown} alt="arrow down" aria-hidden />
        {title}
      </button>
      <Foldable isOpen={isOpen} className={styles.body}>
        {children}
      </Foldable>
    </div>
  );
}
