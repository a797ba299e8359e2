/*
 * Holds whether a panel is open and what opened it, and mounts the panel only while it is. Pointer
 * movement drives the hover kind, clicks drive the other, and a key press on the trigger toggles
 * both. The panel places itself next to the trigger, whose ref is handed down, and reports when
 * focus leaves its content.
 */
import { type FocusEvent, type ReactNode, useRef, useState } from 'react';
import { innerTestId } from '../innerTestId.ts';
import styles from './Flyout.module.css';
import { FlyoutPanel } from './FlyoutPanel.tsx';
import type { FlyoutSide } from './flyoutPlacement.ts';

export interface FlyoutProps {
  /** The trigger's content. */
  children: ReactNode;
  /** The panel's content. */
  content: ReactNode;
  position?: FlyoutSide;
  /** Opened by a click and then closed by a control, rather than shown under the pointer. */
  isOpenOnClick?: boolean;
  dataTestId?: string;
}

/** A trigger with a panel that points at it. */
export function Flyout({
  children,
  content,
  position = 'top',
  isOpenOnClick = false,
  dataTestId,
}: FlyoutProps) {
  const trigger = useRef<HTMLButtonElement>(null);
  // Remembers the cause because only a press moves the focus into the panel; hovering must leave
  // it where it is.
  const [openedBy, setOpenedBy] = useState<'pointer' | 'press' | null>(null);

  const close = () => {
    trigger.current?.focus();
    setOpenedBy(null);
  };
  // React's blur event bubbles, so moves between elements inside the content arrive here too and
  // are ignored. A move to nowhere has a null relatedTarget and closes. Were the trigger not
  // excepted, the blur would close the panel and the click that follows would open it again.
  const handleContentBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // The trigger closes the panel itself.
    if (!currentTarget.contains(relatedTarget) && relatedTarget !== trigger.current) {
      setOpenedBy(null);
    }
  };

  return (
    <div className={styles.flyout} data-testid={dataTestId}>
      <button
        ref={trigger}
        type="button"
        className={styles.trigger}
        aria-label="Flyout trigger"
        aria-expanded={openedBy !== null}
        data-testid={innerTestId(dataTestId, '_trigger')}
        onMouseEnter={isOpenOnClick ? undefined : () => setOpenedBy('pointer')}
        onMouseLeave={isOpenOnClick ? undefined : () => setOpenedBy(null)}
        onClick={(event) => {
          // Browsers give a click made by Enter or Space a detail of 0, and one by mouse a count
          // from 1.
          const isFromKeyboard = event.detail === 0;
          if (isOpenOnClick || isFromKeyboard) {
            // Whatever opened the panel, a press closes it; only a closed one opens.
            setOpenedBy(openedBy ? null : 'press');
          }
        }}
      >
        {children}
      </button>
      {openedBy && (
        <FlyoutPanel
          trigger={trigger}
          position={position}
          takesFocus={openedBy === 'press'}
          onClose={isOpenOnClick ? close : undefined}
          onContentBlur={handleContentBlur}
          dataTestId={dataTestId}
        >
          {content}
        </FlyoutPanel>
      )}
    </div>
  );
}
