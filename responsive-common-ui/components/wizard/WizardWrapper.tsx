import {
  type CSSProperties,
  type HTMLAttributes,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { throttle } from '../../timing/throttle.ts';
import { BackToTop } from '../back-to-top/BackToTop.tsx';
import { classes } from '../classes.ts';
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
  /** Called whenever the content is scrolled to within 20 px of its end, or is too short to scroll. */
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
  const contentRef = useRef<HTMLDivElement>(null);
  const [isScrolled, setScrolled] = useState(false);
  const hasContent = Boolean(children);

  const reportBottom = useEffectEvent((offset: number) => {
    const content = contentRef.current;
    if (!content) return;
    const isAtBottom = Math.floor(content.scrollHeight - offset - BOTTOM_TOLERANCE) <= content.clientHeight;
    if (isAtBottom) handleOnScrolledToBottom?.();
  });

  useEffect(() => {
    const content = contentRef.current;
    if (!content || !hasContent) return;
    const handleScroll = throttle(() => {
      setScrolled(content.scrollTop > HEADER_TOLERANCE);
      reportBottom(content.scrollTop);
    });
    content.addEventListener('scroll', handleScroll);
    return () => {
      content.removeEventListener('scroll', handleScroll);
      handleScroll.cancel();
    };
  }, [hasContent]);

  useEffect(() => {
    if (isContentLoading) return;
    const timer = setTimeout(() => reportBottom(0), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [isContentLoading]);

  return (
    <div {...rest} className={classes(styles.frame, className)}>
      {header && (
        <div
          className={styles.header}
          style={styleHeader}
          data-separated={(useHeaderSeparator && isScrolled) || undefined}
        >
          {header}
        </div>
      )}
      {hasContent && (
        <div className={styles.middle}>
          <div ref={contentRef} className={styles.content} style={styleContent}>
            {children}
          </div>
          {useBackToTop && <BackToTop elementRef={contentRef} />}
        </div>
      )}
      {footer && (
        <div className={styles.footer} style={styleFooter} data-separated={useFooterSeparator || undefined}>
          {footer}
        </div>
      )}
    </div>
  );
}
