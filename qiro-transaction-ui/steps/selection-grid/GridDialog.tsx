/*
 * Shows a message about a lot above the page, with an optional title, an error sign where asked
 * for, and text that scrolls. The cross and leaving the layer both call `onClose`. The dialog
 * keeps no state of its own, so it stays until its owner stops drawing it.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { ModalLayer } from '@zek/responsive-common-ui/modal-layer';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { type ReactNode, useId } from 'react';
import styles from './GridDialog.module.css';

export interface GridDialogProps {
  title?: string;
  /** Says that something is wrong, and not only how it is. */
  isError?: boolean;
  children: ReactNode;
  onClose: () => void;
}

/** Tells about one lot of the grid. */
export function GridDialog({ title, isError = false, children, onClose }: GridDialogProps) {
  // With a title, the title names the dialog and the text describes it. Without one the text
  // becomes the name, and the description is dropped. An empty title counts as none.
  const [titleId, textId] = [useId(), useId()];
  return (
    <ModalLayer
      className={styles.overlay}
      aria-labelledby={title ? titleId : textId}
      aria-describedby={title ? textId : undefined}
      data-error={isError || undefined}
      onLeave={onClose}
    >
      <div className={styles.panel} data-testid="modal-container">
        <button
          type="button"
          className={styles.close}
          data-testid="modal-close"
          data-touch-area
          onClick={onClose}
        >
          <img src={Icon.CloseMark} alt="close" />
        </button>
        {title && (
          <div id={titleId} className={styles.title}>
            {title}
          </div>
        )}
        <ScrollArea aria-labelledby={title ? titleId : textId} className={styles.body}>
          {isError && <img src={Icon.IconError} alt="error" />}
          <div id={textId}>{children}</div>
        </ScrollArea>
      </div>
    </ModalLayer>
  );
}
