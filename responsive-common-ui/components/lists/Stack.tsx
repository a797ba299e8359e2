import {
  type CSSProperties,
  cloneElement,
  type HTMLAttributes,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import styles from './Stack.module.css';
import slides from './slide.module.css';
import { stackSlide } from './stackSlide.ts';
import { type Slide, useSlideEnd } from './useSlideEnd.ts';

export interface StackProps extends Omit<HTMLAttributes<HTMLDivElement>, 'style'> {
  /** Handed back when the panel is dismissed or closed from outside. */
  uniqueId: string;
  /** Stands at the top; its `handleOnClick` closes the panel. */
  header: ReactElement<{ handleOnClick?: () => void }>;
  /** Called when the closing slide has ended. */
  handleOnDismiss: (id: string) => void;
  showStack?: boolean;
  /** The length of the slides in ms. */
  animationDuration?: number;
  /** Drop the content while another panel covers this one. */
  virtualizedStack?: boolean;
  /** Another panel covers this one. */
  isHidden?: boolean;
  isLoading?: boolean;
  /** Stands in place of the content while it is loading. */
  preloaderRenderer?: ReactNode;
  /** Receives the reference to the content's box whenever the panel is shown. */
  handleStackRef?: (reference: RefObject<HTMLDivElement | null>) => void;
  /** Called when the panel starts to close. */
  handleOnClose?: () => void;
  /** Called after a close by `externalCloseAction`. */
  handleOnCloseExternal?: (id: string) => void;
  /** Turning it on closes the panel. */
  externalCloseAction?: boolean;
  containerStyle?: CSSProperties;
  contentStyle?: CSSProperties;
  zIndexLayer?: number;
}

/** A panel over the whole screen that slides in from the right. */
export function Stack({
  uniqueId,
  header,
  handleOnDismiss,
  children,
  showStack = false,
  animationDuration = 250,
  virtualizedStack = true,
  isHidden = false,
  isLoading = false,
  preloaderRenderer,
  handleStackRef,
  handleOnClose,
  handleOnCloseExternal,
  externalCloseAction = false,
  containerStyle,
  contentStyle,
  zIndexLayer = 50,
  className,
  ...rest
}: StackProps) {
  const panelReference = useRef<HTMLDivElement>(null);
  const contentReference = useRef<HTMLDivElement>(null);
  const offset = useRef(0);
  const [slide, setSlide] = useState<Slide>();
  const [isAway, setAway] = useState(false);
  const [asked, setAsked] = useState({ showStack: false, isHidden: false });

  if (asked.showStack !== showStack || asked.isHidden !== isHidden) {
    setAsked({ showStack, isHidden });
    setSlide(stackSlide(slide, asked, { showStack, isHidden }));
    setAway(false);
  }

  useSlideEnd(panelReference, slide, () => {
    setAway(slide === 'slideCenterToLeft');
    if (slide !== 'slideCenterToRight') return;
    handleOnDismiss(uniqueId);
    // An owner that turned `showStack` off at once gets a fresh panel the next time.
    if (!showStack) setSlide(undefined);
  });

  function close() {
    setSlide((current) => current && 'slideCenterToRight');
    handleOnClose?.();
  }

  const closeFromOutside = useEffectEvent(() => {
    close();
    handleOnCloseExternal?.(uniqueId);
  });
  useEffect(() => {
    if (externalCloseAction) closeFromOutside();
  }, [externalCloseAction]);

  const isInView = slide !== undefined && slide !== 'slideCenterToLeft';
  const showContent = useEffectEvent((content: HTMLElement) => {
    if (slide === 'slideLeftToCenter') content.scrollTop = offset.current;
    handleStackRef?.(contentReference);
  });
  useLayoutEffect(() => {
    const content = contentReference.current;
    if (!isInView || !content) return;
    showContent(content);
    return () => {
      offset.current = content.scrollTop;
    };
  }, [isInView]);

  const isDrawn = slide !== undefined && !(isAway && virtualizedStack);
  useEffect(() => {
    if (!isDrawn) return;
    const opener = document.activeElement;
    panelReference.current?.focus({ preventScroll: true });
    return () => {
      const isFocusFree = document.activeElement === document.body;
      if (isFocusFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [isDrawn]);

  if (!isDrawn) return null;
  return createPortal(
    <div
      data-testid="stack-container"
      {...rest}
      ref={panelReference}
      tabIndex={-1}
      className={classes(styles.panel, slides.slide, className)}
      data-kit={kitLine.release}
      data-slide={slide}
      style={{ zIndex: zIndexLayer, animationDuration: `${animationDuration}ms`, ...containerStyle }}
    >
      {cloneElement(header, { handleOnClick: close })}
      <div data-testid="stack-content" ref={contentReference} className={styles.content} style={contentStyle}>
        {isLoading ? preloaderRenderer : children}
      </div>
    </div>,
    document.body,
  );
}
