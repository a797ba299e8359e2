import { type ComponentProps, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import styles from './Bubble.module.css';
import type { Place, Size } from './placeBeside.ts';

interface BubbleProps extends ComponentProps<'div'> {
  anchor: HTMLElement;
  place: (anchor: DOMRect, bubble: Size) => Place;
  onDismiss: () => void;
  /** Draws the bubble where it stands in the code, not in a layer of its own. */
  isInline?: boolean;
  /** Leaves the bubble open when somebody taps elsewhere. */
  ignoresOutsideClick?: boolean;
  /** Whether a tap on what lies inside the anchor is one on the anchor, and not elsewhere. */
  countsWholeAnchor?: boolean;
}

/** What a tooltip shows beside its anchor. It follows the anchor, and goes on Escape and on a tap elsewhere. */
export function Bubble({
  anchor,
  place,
  onDismiss,
  isInline = false,
  ignoresOutsideClick = false,
  countsWholeAnchor = true,
  className,
  ...rest
}: BubbleProps) {
  const bubbleRef = useRef<HTMLDivElement>(null);

  const follow = useEffectEvent(() => {
    const bubble = bubbleRef.current;
    if (bubble) moveTo(bubble, place(anchor.getBoundingClientRect(), bubble.getBoundingClientRect()));
  });
  const handleClick = useEffectEvent(({ target }: MouseEvent) => {
    if (ignoresOutsideClick || !(target instanceof Element)) return;
    const isOnAnchor = countsWholeAnchor ? anchor.contains(target) : anchor === target;
    if (!isOnAnchor && !target.closest('[data-tooltip]')) onDismiss();
  });
  const handleKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || anchor.closest('dialog') !== topDialog()) return;
    event.preventDefault(); // A dialog around the tooltip stays open.
    event.stopPropagation();
    onDismiss();
  });

  useLayoutEffect(() => follow());
  useEffect(() => {
    const listeners = new AbortController();
    const { signal } = listeners;
    document.addEventListener('click', handleClick, { signal });
    window.addEventListener('keydown', handleKeyDown, { signal, capture: true });
    window.addEventListener('scroll', follow, { signal, capture: true });
    window.addEventListener('resize', follow, { signal });
    return () => listeners.abort();
  }, []);

  const bubble = (
    <div
      role="tooltip"
      {...rest}
      ref={bubbleRef}
      className={classes(styles.bubble, className)}
      data-kit={kitLine.release}
      data-tooltip=""
      data-inline={isInline || undefined}
    />
  );
  // An open dialog keeps everything outside it out of reach.
  return isInline ? bubble : createPortal(bubble, anchor.closest('dialog') ?? document.body);
}

/** The dialog that has the keys while it is open. One that the tooltip has opened comes after its own. */
const topDialog = () => [...document.querySelectorAll('dialog:modal')].at(-1) ?? null;

/** Moves the bubble to its place in the view, whatever its position is counted from. */
function moveTo(bubble: HTMLElement, { left, top, side, arrow }: Place) {
  bubble.style.left = bubble.style.top = '0px';
  const origin = bubble.getBoundingClientRect();
  bubble.style.left = `${left - origin.left}px`;
  bubble.style.top = `${top - origin.top}px`;
  bubble.style.setProperty('--arrow', arrow);
  // A style sheet may have a long text scroll in what is left of the view.
  if (side === 'bottom') bubble.style.setProperty('--room', `${window.innerHeight - top}px`);
  bubble.dataset.side = side;
}
