/*
 * Draws one notice as a dialog and leaves its closing to the owner, as it keeps no state of its
 * own.
 */
import styles from './NoticeSheet.module.css';
import type { Notice } from './notices.ts';

interface NoticeSheetProps {
  notice: Notice;
  /**
   * Called by the OK button alone: following the file's link opens a new tab and leaves the sheet
   * up.
   */
  onClose: () => void;
}

/** A native sheet at the lower end of the phone. */
export function NoticeSheet({ notice: { title, text, file }, onClose }: NoticeSheetProps) {
  return (
    <div className={styles.shade}>
      <div className={styles.sheet} role="alertdialog" aria-label={title}>
        <h2>{title}</h2>
        <p>{text}</p>
        {file && (
          <a href={file} target="_blank" rel="noreferrer">
            Open
          </a>
        )}
        <button type="button" onClick={onClose}>
          OK
        </button>
      </div>
    </div>
  );
}
