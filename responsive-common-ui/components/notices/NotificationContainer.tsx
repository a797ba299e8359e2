/*
 * Turns the owner's list into a column of boxes, keyed by `id`: a box whose id stays keeps its
 * running timer, while a new id starts a new one.
 */
import type { HTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import { NotificationBox, type NotificationItem } from './NotificationBox.tsx';
import styles from './NotificationContainer.module.css';

export interface NotificationContainerProps extends HTMLAttributes<HTMLDivElement> {
  notifications?: readonly NotificationItem[];
}

/** The notifications of a screen, one below the other over its top. */
export function NotificationContainer({
  notifications = [],
  className,
  ...rest
}: NotificationContainerProps) {
  // An empty list leaves no alert element in the page.
  if (notifications.length === 0) return null;
  return (
    <div role="alert" {...rest} className={classes(styles.column, className)}>
      {notifications.map(({ id, ...notification }) => (
        <NotificationBox key={id} {...notification} />
      ))}
    </div>
  );
}
