import {
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useId,
  useState,
} from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { type AnchorProps, asToggle } from './asToggle.ts';
import { Bubble } from './Bubble.tsx';
import styles from './Tooltip.module.css';

export interface TooltipProps extends Omit<ComponentProps<'div'>, 'content'> {
  /** The anchor; anything but a single element draws nothing. */
  children?: ReactNode;
  content: ReactNode;
  /** Width of the bubble in pixels. */
  width: number;
  /** Where the arrow sits along the bubble; a number counts pixels from its left edge. */
  arrowPosition?: 'left' | 'center' | 'right' | number;
  /** Grows or shrinks the area in which the anchor counts as visible. */
  rootMargin?: string;
  /** Shifts the bubble to the right. */
  horizontalDisplacementFix?: number;
  /** Moves the bubble further from the anchor. */
  verticalDisplacementFix?: number;
  /** The scrolling box in which the anchor counts as visible, in place of the view. */
  containerRef?: RefObject<Element | null>;
  /** Opens while the pointer is over the anchor, not with a tap. */
  onHover?: boolean;
  /** Milliseconds after which the tooltip closes by itself. */
  dismissTimeout?: number;
  /** Draws the bubble where the tooltip stands, not in a layer of its own. */
  disablePortal?: boolean;
  /** Leaves the tooltip open when somebody taps elsewhere. */
  disableOutsideClick?: boolean;
}

/** Pixels from the anchor to the bubble, and from the anchor's right edge back to the bubble's middle. */
const GAP = 12;

/** A bubble below its anchor, or above it while the anchor is too far down the screen. */
export function Tooltip({
  children,
  content,
  width,
  arrowPosition = 'right',
  rootMargin = '0px',
  horizontalDisplacementFix = 0,
  verticalDisplacementFix = 0,
  containerRef,
  onHover = false,
  dismissTimeout,
  disablePortal = false,
  disableOutsideClick = false,
  style,
  className,
  ...rest
}: TooltipProps) {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isInView, setIsInView] = useState(true);
  const tooltipId = useId();

  useEffect(() => {
    if (!anchor) return;
    const observer = new IntersectionObserver(
      (entries) => {
        const latest = entries.at(-1);
        if (latest) setIsInView(latest.isIntersecting || latest.boundingClientRect.top < 0);
      },
      { root: containerRef?.current ?? document, rootMargin, threshold: [0, 1] },
    );
    observer.observe(anchor);
    return () => observer.disconnect();
  }, [anchor, containerRef, rootMargin]);

  useEffect(() => {
    if (!isOpen || dismissTimeout === undefined) return;
    const timer = setTimeout(() => setIsOpen(false), dismissTimeout);
    return () => clearTimeout(timer);
  }, [isOpen, dismissTimeout]);

  if (!isValidElement<AnchorProps>(children)) return null;

  const open = () => setIsOpen(true);
  const leave = () => {
    // With a time-out, the tooltip closes by that alone.
    if (dismissTimeout === undefined) setIsOpen(false);
  };

  return (
    <>
      {onHover
        ? cloneElement(children, {
            ref: setAnchor,
            tabIndex: 0,
            'aria-describedby': isOpen ? tooltipId : undefined,
            style: { ...children.props.style, cursor: 'pointer' },
            onMouseEnter: open,
            onMouseLeave: leave,
            onFocus: open,
            onBlur: leave,
          })
        : cloneElement(asToggle(children, { isOpen, tooltipId, onToggle: () => setIsOpen(!isOpen) }), {
            ref: setAnchor,
          })}
      {isOpen && anchor && (
        <Bubble
          id={tooltipId}
          {...rest}
          anchor={anchor}
          className={classes(styles.tooltip, className)}
          style={{ ...style, width }}
          isInline={disablePortal}
          ignoresOutsideClick={disableOutsideClick}
          countsWholeAnchor={!onHover || kitLine.countsWholeAnchor}
          place={(box, bubble) => {
            const wantedLeft = box.left - width / 2 + box.width - GAP + horizontalDisplacementFix;
            // The edge of the view moves the bubble, but not its arrow.
            const left = Math.max(0, Math.min(wantedLeft, window.innerWidth - width));
            return {
              left,
              top: isInView
                ? box.bottom + GAP + verticalDisplacementFix
                : box.top - bubble.height - GAP - verticalDisplacementFix,
              side: isInView ? 'bottom' : 'top',
              arrow: `calc(${arrowStart(arrowPosition)} + ${wantedLeft - left}px)`,
            };
          }}
          onDismiss={() => setIsOpen(false)}
        >
          {content}
        </Bubble>
      )}
    </>
  );
}

function arrowStart(position: TooltipProps['arrowPosition']): string {
  if (position === 'left') return '20px';
  if (position === 'center') return 'calc(50% - 8px)';
  const isFree = typeof position === 'number' && kitLine.placesArrowsFreely;
  return isFree ? `${position}px` : 'calc(100% - 36px)';
}
