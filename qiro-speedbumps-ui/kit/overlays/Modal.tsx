import { type CSSProperties, type ReactElement, type ReactNode, useId, useRef } from 'react';
import { createPortal } from 'react-dom';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { Picture } from '../pictures/Picture.ts';
import styles from './Modal.module.css';
import { useHeldPage } from './useHeldPage.ts';

export interface ModalProps {
  isOpen?: boolean;
  /** Without a title there is no header. */
  title?: string;
  /** Stands before the title. */
  warning?: ReactElement;
  /** Called by the close control, which only a dialog with this callback has. */
  onClose?: () => void;
  children?: ReactNode;
  /** The element id of the dialog box. */
  uniqueId?: string;
  /** The backdrop stands 50 levels below. */
  zIndex?: number;
  /** Shimmers in place of the title. */
  isLoading?: boolean;
  style?: CSSProperties;
  closeBtnStyle?: CSSProperties;
  dataTestId?: string;
}

/** A dialog over the whole page, closed only by its owner. */
export function Modal({ isOpen = false, ...rest }: ModalProps) {
  return isOpen && createPortal(<OpenModal {...rest} />, document.body);
}

function OpenModal({
  title,
  warning,
  onClose,
  children,
  uniqueId,
  zIndex,
  isLoading = false,
  style,
  closeBtnStyle,
  dataTestId,
}: Omit<ModalProps, 'isOpen'>) {
  const box = useRef<HTMLDialogElement>(null);
  useHeldPage(box);
  const textId = useId();
  return (
    <div data-testid={dataTestId}>
      <dialog
        ref={box}
        open
        id={uniqueId || undefined}
        className={styles.box}
        style={{ zIndex, ...style }}
        tabIndex={-1}
        aria-modal="true"
        aria-label={title}
        aria-labelledby={title ? undefined : textId}
      >
        {title && (
          <header className={styles.header}>
            {warning}
            {isLoading ? (
              <SkeletonPreloader style={{ width: 85, height: 21, borderRadius: 4 }} />
            ) : (
              <h2 className={styles.title}>{title}</h2>
            )}
          </header>
        )}
        {onClose && (
          <button
            type="button"
            className={styles.close}
            style={closeBtnStyle}
            aria-label="close"
            data-testid="modal-close-icon"
            onClick={() => onClose()}
          >
            <img src={Picture.Close} alt="close" />
          </button>
        )}
        <div id={textId} className={styles.body}>
          {children}
        </div>
      </dialog>
      <div className={styles.backdrop} style={{ zIndex: zIndex && zIndex - 50 }} />
    </div>
  );
}
