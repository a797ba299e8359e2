import { type CSSProperties, useState } from 'react';
import { createPortal } from 'react-dom';
import styles from './Notify.module.css';
import { type NotificationEntry, NotifyItem } from './NotifyItem.tsx';

export interface NotifyProps {
  /** Taken once; later changes are not shown. */
  notificationsList: NotificationEntry[];
  /** How many are shown at a time; the next ones move up as these close. */
  maxNumOfNotifications?: number;
  /** Receives the list instead of the page's body. */
  parentElement?: Element;
  style?: CSSProperties;
}

/** Notifications at the top of the page, each there until it is closed. */
export function Notify({
  notificationsList,
  maxNumOfNotifications,
  parentElement = document.body,
  style,
}: NotifyProps) {
  const [entries, setEntries] = useState(notificationsList);
  return createPortal(
    <div className={styles.list} style={style} data-above-dialogs>
      {entries.slice(0, maxNumOfNotifications || undefined).map((entry, index) => (
        <NotifyItem
          key={entry.id}
          {...entry}
          isFirstNotification={index === 0}
          handleOnClose={(id) => setEntries(entries.filter((other) => other.id !== id))}
        />
      ))}
    </div>,
    parentElement,
  );
}
