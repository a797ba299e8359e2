/*
 * Lays out its children as list items and writes a bar after each but the last.
 */
import { Children, type ReactNode } from 'react';
import styles from './LinkList.module.css';

export interface LinkListProps {
  children: ReactNode;
}

/** Links in a line, parted by bars. */
export function LinkList({ children }: LinkListProps) {
  // Drops null, undefined and booleans, so a link left out by a condition gets neither an item nor
  // a bar.
  const links = Children.toArray(children);
  return (
    <ul className={styles.list}>
      {links.map((link, index) => (
        <li key={index} className={styles.item}>
          {link}
          {index < links.length - 1 && ' | '}
        </li>
      ))}
    </ul>
  );
}
