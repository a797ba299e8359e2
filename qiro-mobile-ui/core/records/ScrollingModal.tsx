import { Modal } from '@zek/responsive-common-ui';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { type ReactNode, useId } from 'react';
import { Guarded } from '#core/errors/Guarded.tsx';
import styles from './ScrollingModal.module.css';

export interface ScrollingModalProps {
  title: ReactNode;
  /** The size of a grid row in CSS. Without it, the dialog is as high as its content. */
  contentHeight?: string;
  onClose: () => void;
  children: ReactNode;
}

/** A dialog whose title stays in view while the content scrolls. It is open for as long as it is drawn. */
export function ScrollingModal({ title, contentHeight = '1fr', onClose, children }: ScrollingModalProps) {
  const titleId = useId();
  return (
    <Modal
      show
      closeOnOutsideClick
      title={<div id={titleId}>{title}</div>}
      onClose={onClose}
      // The right margin keeps the title clear of the close button.
      styleHeader={{ margin: '32px 48px 16px 16px' }}
      styleModal={{
        display: 'grid',
        gridTemplateRows: `auto minmax(0, ${contentHeight})`,
        minHeight: '50vh',
        maxHeight: 'calc(100vh - 32px)',
        padding: 0,
      }}
      styleOverlay={{ padding: 16 }}
    >
      <ScrollArea aria-labelledby={titleId} className={styles.content}>
        <Guarded>{children}</Guarded>
      </ScrollArea>
    </Modal>
  );
}
