import {
  type ComponentProps,
  type CSSProperties,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useId,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './Modal.module.css';
import { ModalLayer } from './ModalLayer.tsx';

/** Milliseconds from the tap that closes a modal to `onClose`; the fade is over by then. */
const CLOSING_TIME = 200;

export interface ModalProps extends Omit<ComponentProps<'dialog'>, 'title' | 'style' | 'onClose'> {
  show: boolean;
  /** Called at the end of the closing fade; the owner then turns `show` off. */
  onClose: () => void;
  /** Called at once by Escape or a tap beside the box, where leaving that way means something else than `onClose`. */
  onDismiss?: () => void;
  title?: ReactNode;
  /** Draws neither close button nor title. A title of plain text still names the dialog. */
  headless?: boolean;
  closeOnOutsideClick?: boolean;
  container?: Element;
  styleHeader?: CSSProperties;
  styleClose?: CSSProperties;
  styleModal?: CSSProperties;
  styleOverlay?: CSSProperties;
}

/** A dialog over a dimmed page. */
export function Modal({ show, container = document.body, ...props }: ModalProps) {
  return show && createPortal(<OpenModal {...props} />, container);
}

function OpenModal({
  onClose,
  onDismiss,
  title = null,
  headless = false,
  closeOnOutsideClick = false,
  styleHeader,
  styleClose,
  styleModal,
  styleOverlay,
  className,
  children,
  ...rest
}: Omit<ModalProps, 'show' | 'container'>) {
  const [fade, setFade] = useState<'in' | 'out'>('in');
  const titleId = useId();

  const finishClosing = useEffectEvent(() => {
    setFade('in');
    onClose();
  });
  useEffect(() => {
    if (fade === 'in') return;
    const timer = setTimeout(finishClosing, CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [fade]);

  const close = () => setFade('out');
  const hasTitle = !headless && (Boolean(title) || !kitLine.omitsEmptyTitles);

  return (
    <ModalLayer
      id="overflow"
      data-testid="overlay-container"
      aria-label={typeof title === 'string' && !hasTitle ? title : undefined}
      aria-labelledby={hasTitle ? titleId : undefined}
      {...rest}
      className={classes(styles.overlay, className)}
      style={styleOverlay}
      data-kit={kitLine.release}
      data-fade={fade}
      closeOnOutsideClick={closeOnOutsideClick}
      onLeave={onDismiss ?? close}
    >
      <div className={styles.box} style={styleModal} data-testid="modal-container">
        {!headless && (
          <div className={styles.header} data-testid="modal-header-container">
            <button
              type="button"
              aria-label="Close"
              className={styles.close}
              style={styleClose}
              data-testid="modal-header-close-button"
              onClick={close}
            >
              <img src={Icon.CloseMark} alt="" />
            </button>
            {hasTitle && (
              <div id={titleId} className={styles.title} style={styleHeader} data-testid="modal-header-text">
                {title}
              </div>
            )}
          </div>
        )}
        {children}
      </div>
    </ModalLayer>
  );
}
