/*
 * The button flips a state held here, which folds the content above it and chooses the button's
 * label. It starts closed, so `showMoreLabel` is what appears first.
 */
import { type HTMLAttributes, useState } from 'react';
import { IconButton } from '../buttons/IconButton.tsx';
import { Icon } from '../icon/Icon.ts';
import { Foldable } from './Foldable.tsx';
import styles from './ShowMore.module.css';

export interface ShowMoreProps extends HTMLAttributes<HTMLDivElement> {
  /**
   * Shown while the content is folded away.
   */
  showMoreLabel: string;
  /**
   * Shown while the content is open; the label is also the button's name, which thus changes with
   * each tap.
   */
  showLessLabel: string;
}

/** Content that the button below it shows and hides. */
export function ShowMore({ showMoreLabel, showLessLabel, children, ...rest }: ShowMoreProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <div {...rest}>
      <Foldable isOpen={isOpen} className={styles.content}>
        {children}
      </Foldable>
      <IconButton aria-expanded={isOpen} className={styles.button} onClick={() => setOpen(!isOpen)}>
        <img src={Icon.BigArrowDown} alt="arrow down" aria-hidden />
        {isOpen ? showLessLabel : showMoreLabel}
      </IconButton>
    </div>
  );
}
