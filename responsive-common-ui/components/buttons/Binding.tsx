import type { ReactNode } from 'react';
import styles from './Binding.module.css';
import { useIsSettled } from './useIsSettled.ts';

export interface BindingProps {
  /** Whether all that the button binds to is on the page. */
  isShown?: boolean;
  /** The button, in whatever kit it is drawn. */
  children: ReactNode;
}

/**
 * Goes around the button that binds: an order, an election, a signature. Somebody who taps on and on through a wizard
 * would press it before having seen what it says, so a finger or mouse reaches it only once that was in view for a
 * moment. Nothing of this shows, and keyboards and screen readers press it at once.
 */
export function Binding({ isShown = true, children }: BindingProps) {
  const isSettled = useIsSettled(isShown);
  return (
    <span className={styles.binding} data-waits={!isSettled || undefined}>
      {children}
    </span>
  );
}
