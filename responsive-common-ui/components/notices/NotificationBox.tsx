import { type MouseEvent, useEffect, useState } from 'react';
import { NOTIFICATION_TYPE } from '../../tokens/elementConstants.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './NotificationBox.module.css';
import notice from './notice.module.css';

type NotificationType = (typeof NOTIFICATION_TYPE)[keyof typeof NOTIFICATION_TYPE];

/** A notification as its owner keeps it. */
export interface NotificationItem {
  id: string;
  type: NotificationType;
  title: string;
  text: string;
  /** Called on a tap, and when the time is up; the owner then removes the item. */
  onClick: (event?: MouseEvent) => void;
  /** Seconds after which the notification goes; without them, or with 0, it stays until it is tapped. */
  timeout?: number;
}

const PICTURES = {
  error: Icon.IconError,
  info: Icon.IconInfo,
  ok: Icon.IconOk,
  warn: Icon.IconWarn,
} satisfies Record<NotificationType, string>;

/** One notification: a tap anywhere on it, or the end of its time, dismisses it. */
export function NotificationBox({ type, title, text, onClick, timeout }: Omit<NotificationItem, 'id'>) {
  // The time runs once, as it was first given: a drawing in between must not start it anew.
  const [first] = useState({ onClick, timeout });
  useEffect(() => {
    if (!first.timeout) return;
    const timer = setTimeout(() => first.onClick(), first.timeout * 1000);
    return () => clearTimeout(timer);
  }, [first]);

  const knownType = Object.hasOwn(PICTURES, type) ? type : NOTIFICATION_TYPE.INFO;
  return (
    <button
      type="button"
      className={styles.box}
      data-testid="notification-box"
      data-type={knownType}
      onClick={onClick}
    >
      <span className={notice.head}>
        <img className={notice.symbol} src={PICTURES[knownType]} alt={knownType} />
        <span className={notice.title}>{title}</span>
        {!timeout && <img className={styles.cross} src={Icon.CloseMark} alt="close notification" />}
      </span>
      <span className={notice.text}>{text}</span>
    </button>
  );
}
