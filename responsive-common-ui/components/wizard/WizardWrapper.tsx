import {
  type CSSProperties,
  type HTMLAttributes,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { throttle } from '../../timing/throttle.ts';
import { BackToTop } from '../back-to-top/BackToTop.tsx';
import { classes } from '../classes.ts';
import { ScrollArea } from '../scroll-area/ScrollArea.tsx';
import { useIsCramped } from './useIsCramped.ts';
import styles from './WizardWrapper.module.css';

/** Pixels that may be left to scroll when the bottom counts as reached. */
const BOTTOM_TOLERANCE = 20;
/** Pixels that the content scrolls before the header stands out from it. */
const HEADER_TOLERANCE = 16;
/** Milliseconds that loaded content is given to take its height. */
const LAYOUT_TIME = 100;

export interface WizardWrapperProps extends HTMLAttributes<HTMLDivElement> {
  header?: ReactNode;
  footer?: ReactNode;
  isContentLoading?: boolean;
  /** Called whenever the content is scrolled to within 20 px of its end, or comes to end in view. */
  handleOnScrolledToBottom?: () => void;
  /** A shadow under the header once the content has scrolled. */
  useHeaderSeparator?: boolean;
  /** A line and a shadow above the footer. */
  useFooterSeparator?: boolean;
  useBackToTop?: boolean;
  styleContent?: CSSProperties;
  styleHeader?: CSSProperties;
  styleFooter?: CSSProperties;
}

/** The frame of a wizard's step: content that scrolls between a fixed header and a fixed footer. */
export function WizardWrapper({
  header,
  footer,
  isContentLoading = false,
  handleOnScrolledToBottom,
  useHeaderSeparator = true,
  useFooterSeparator = true,
  useBackToTop = true,
  styleContent,
  styleHeader,
  styleFooter,
  className,
  children,
  ...rest
}: WizardWrapperProps) {
  const frameRef = useRef<HTMLDivElement>(null);
  const contentRef = useRef<HTMLDivElement>(null);
  const titleId = useId();
  const isCramped = useIsCramped(frameRef, contentRef);
  const scrollerRef = isCramped ? frameRef : contentRef;
  const [isScrolled, setScrolled] = useState(false);
  const hasContent = Boolean(children);

  // The title names the content: it stands in what the owner draws.
  useLayoutEffect(() => {
    const title = frameRef.current?.querySelector('h1');
    if (title) title.id = titleId;
  });

  const reportBottom = useEffectEvent(() => {
    const scroller = scrollerRef.current;
    // A page that its host hides has no height at all: nothing of it was read.
    if (!scroller?.clientHeight) return;
    const isAtBottom =
      Math.floor(scroller.scrollHeight - scroller.scrollTop - BOTTOM_TOLERANCE) <= scroller.clientHeight;
    if (isAtBottom) handleOnScrolledToBottom?.();
  });

  useEffect(() => {
    const scroller = scrollerRef.current;
    if (!scroller || !hasContent) return;
    const handleScroll = throttle(() => {
      setScrolled(scroller.scrollTop > HEADER_TOLERANCE);
      reportBottom();
    });
    scroller.addEventListener('scroll', handleScroll);
    return () => {
      scroller.removeEventListener('scroll', handleScroll);
      handleScroll.cancel();
    };
  }, [hasContent, scrollerRef]);

  useEffect(() => {
    const scroller = scrollerRef.current;
    if (isContentLoading || !scroller || !hasContent) return;
    // Content can come to end in view later, such as when the phone is turned. Nobody scrolls any further then.
    const observer = new ResizeObserver(() => reportBottom());
    const timer = setTimeout(() => {
      for (const element of [scroller, ...scroller.children]) observer.observe(element);
    }, LAYOUT_TIME);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, [isContentLoading, hasContent, scrollerRef]);

  return (
    <div
      {...rest}
      ref={frameRef}
      className={classes(styles.frame, className)}
      data-cramped={isCramped || undefined}
    >
      {header && (
        <div
          className={styles.header}
          style={styleHeader}
          data-fixed
          data-separated={(useHeaderSeparator && isScrolled) || undefined}
        >
          {header}
        </div>
      )}
      {hasContent && (
        <div className={styles.middle}>
          <ScrollArea
            ref={contentRef}
            aria-labelledby={titleId}
            className={styles.content}
            style={styleContent}
          >
            {children}
          </ScrollArea>
          {useBackToTop && <BackToTop elementRef={scrollerRef} />}
        </div>
      )}
      {footer && (
        <div
          className={styles.footer}
          style={styleFooter}
          data-fixed
          data-separated={useFooterSeparator || undefined}
        >
          {footer}
        </div>
      )}
    </div>
  );
}
