/*
 * Draws one notification and reports a wish to close it; it keeps no state and stays until its
 * owner stops rendering it. A click on the item, Enter on the item and the close button all end in
 * the same `close`, which hands the id to `handleOnClose`. The handlers keep one gesture from
 * being reported twice.
 */
import { Picture } from '../pictures/Picture.ts';
import { readingStop } from '../readingStop.ts';
import styles from './NotifyItem.module.css';

export const NOTIFY_TYPE = { SUCCESS: 'success', WARNING: 'warning', ERROR: 'error', INFO: 'info' } as const;

type NotifyType = (typeof NOTIFY_TYPE)[keyof typeof NOTIFY_TYPE];

/**
 * `satisfies` makes a type without a picture a compile error.
 */
const ICONS = {
  success: Picture.Success,
  warning: Picture.Warning,
  error: Picture.Error,
  info: Picture.Info,
} satisfies Record<NotifyType, string>;

export interface NotificationEntry {
  /**
   * Handed back on closing. `Notify` uses it as key and filters by it, so entries that share an id
   * would vanish together.
   */
  id: string;
  notifyType?: NotifyType;
  title?: string;
  message: string;
  /** Closes at a click anywhere on it. */
  clickToDismiss?: boolean;
  /**
   * True when left out. If it is false and `clickToDismiss` is not set, the item offers no way to
   * close it.
   */
  dismissByCloseButton?: boolean;
}

export interface NotifyItemProps extends NotificationEntry {
  /**
   * False leaves `data-first` out altogether, as a selector for the bare attribute would also
   * match "false".
   */
  isFirstNotification?: boolean;
  handleOnClose: (id: string) => void;
}

/** One notification. */
export function NotifyItem({
  id,
  notifyType = NOTIFY_TYPE.WARNING,
  title,
  message,
  clickToDismiss = false,
  dismissByCloseButton = true,
  isFirstNotification,
  handleOnClose,
}: NotifyItemProps) {
  const close = () => handleOnClose(id);
  return (
    <div
      className={styles.item}
      role="alert"
      {...readingStop}
      data-type={notifyType}
      data-first={isFirstNotification || undefined}
      data-titled={Boolean(title) || undefined}
      data-testid="notify-container"
      onClick={clickToDismiss ? close : undefined}
      onKeyDown={(event) => {
        // Key presses on the close button bubble up to here. Without the target check, Enter there
        // would close once by this handler and once by the button's own click.
        if (clickToDismiss && event.code === 'Enter' && event.target === event.currentTarget) {
          close();
        }
      }}
    >
      {dismissByCloseButton && (
        <button
          type="button"
          className={styles.close}
          aria-label="close"
          onClick={(event) => {
            // Otherwise the click would go on to the item and, with `clickToDismiss`, call
            // `handleOnClose` a second time.
            event.stopPropagation();
            close();
          }}
        >
          <img src={Picture.Close} alt="close" width={16} height={16} />
        </button>
      )}
      <div className={styles.icon}>
        <img src={ICONS[notifyType]} alt={notifyType} width={24} height={24} />
      </div>
      <div className={styles.texts}>
        {title && <strong className={styles.title}>{title}</strong>}
        <span>{message}</span>
      </div>
    </div>
  );
}
