/*
 * Draws the panel under the document body, measures it together with its trigger and then moves it
 * to the place that placeFlyout works out. The first render has no placement; layout effects
 * measure and set it before the browser paints, so the panel isn't seen jumping. A change of
 * trigger or side, or a window resize, measures again.
 */
import { type FocusEvent, type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { innerTestId } from '../innerTestId.ts';
import { Picture } from '../pictures/Picture.ts';
import { readingStop } from '../readingStop.ts';
import styles from './FlyoutPanel.module.css';
import { type FlyoutPlacement, type FlyoutSide, placeFlyout } from './flyoutPlacement.ts';

interface FlyoutPanelProps {
  trigger: RefObject<HTMLElement | null>;
  position: FlyoutSide;
  /**
   * Moves the focus to the content on opening, for a panel opened by a press.
   */
  takesFocus: boolean;
  /** Called by the close control, which only a panel with this callback shows. */
  onClose?: () => void;
  onContentBlur: (event: FocusEvent) => void;
  dataTestId?: string;
  children: ReactNode;
}

/** The open panel of a `Flyout`. */
export function FlyoutPanel({
  trigger,
  position,
  takesFocus,
  onClose,
  onContentBlur,
  dataTestId,
  children,
}: FlyoutPanelProps) {
  const panel = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLElement>(null);
  // Undefined until the first measurement, which is why the style and the arrow allow for its
  // absence.
  const [placement, setPlacement] = useState<FlyoutPlacement>();

  // Where it goes depends on its size, known only once it is drawn.
  useLayoutEffect(() => {
    // Both rectangles and the view are measured from the window's corner, so they can be compared
    // directly.
    const place = () => {
      if (trigger.current && panel.current) {
        const view = { width: window.innerWidth, height: window.innerHeight };
        const size = panel.current.getBoundingClientRect();
        setPlacement(placeFlyout(position, trigger.current.getBoundingClientRect(), size, view));
      }
    };
    place();
    window.addEventListener('resize', place);
    return () => window.removeEventListener('resize', place);
  }, [trigger, position]);

  // Runs in the same pass as the first measurement, before the new position is drawn. Without
  // preventScroll the browser could scroll the page toward the spot where the panel stands for
  // now.
  useLayoutEffect(() => {
    if (takesFocus) {
      content.current?.focus({ preventScroll: true });
    }
  }, [takesFocus]);

  // Follows the side that placeFlyout settled on, not the one asked for. Above or below the
  // trigger the arrow slides along the horizontal edge, otherwise along the vertical one.
  const isUpright = placement?.positionName === 'top' || placement?.positionName === 'bottom';
  // The placement is relative to the window, so the scroll offset is added to get a place on the
  // page: y 100 on a page scrolled by 300 becomes top 400.
  return createPortal(
    <div
      ref={panel}
      className={styles.panel}
      style={placement && { left: placement.x + window.scrollX, top: placement.y + window.scrollY }}
      data-side={placement?.positionName}
      data-testid={innerTestId(dataTestId, '_body')}
    >
      <span
        className={styles.arrow}
        style={isUpright ? { left: placement.arrow } : { top: placement?.arrow }}
      />
      <button
        type="button"
        className={styles.close}
        disabled={!onClose}
        aria-label="close"
        data-testid={innerTestId(dataTestId, '_close')}
        onClick={onClose}
      >
        <img src={Picture.Clear} alt="close" width={16} height={16} />
      </button>
      <section
        ref={content}
        className={styles.content}
        aria-label="Flyout content"
        {...readingStop}
        data-testid={innerTestId(dataTestId, '_content')}
        onBlur={onContentBlur}
      >
        {children}
      </section>
    </div>,
    document.body,
  );
}
