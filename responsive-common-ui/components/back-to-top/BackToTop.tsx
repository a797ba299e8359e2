import { type ButtonHTMLAttributes, type MouseEvent, type RefObject, useCallback, useState } from 'react';
import { createPortal } from 'react-dom';
import { useOnScrollHandler } from '../../hooks/useOnScrollHandler.ts';
import { kitLine } from '../../line.ts';
import { BACK_TO_TOP_DEFAULT } from '../../tokens/elementConstants.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { useIsDrawn } from '../useIsDrawn.ts';
import styles from './BackToTop.module.css';

const { ANIMATION_DURATION, SCROLL_TO, TOP_POSITION } = BACK_TO_TOP_DEFAULT;

export interface BackToTopProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  /** The box to watch and to scroll; without one it is the page. */
  elementRef?: RefObject<HTMLElement | null>;
  /** The length of the fade in ms. */
  animationDuration?: number;
}

/** A floating button that brings a scrolled box back to its top. */
export function BackToTop({
  elementRef,
  animationDuration = ANIMATION_DURATION,
  className,
  style,
  ...rest
}: BackToTopProps) {
  const [isShown, setShown] = useState(false);
  const isDrawn = useIsDrawn(isShown, animationDuration + ANIMATION_DURATION);

  // The same function at each drawing keeps the rate limit of the listener.
  const checkOffset = useCallback(() => {
    setShown((elementRef?.current?.scrollTop || window.scrollY) > TOP_POSITION);
  }, [elementRef]);
  useOnScrollHandler(window, checkOffset);

  function scrollToTop(event: MouseEvent) {
    event.stopPropagation();
    if (elementRef?.current) elementRef.current.scrollTo({ top: SCROLL_TO, behavior: 'smooth' });
    else document.body.scrollIntoView({ behavior: 'smooth' });
  }

  if (!isDrawn) return null;
  const button = (
    <button
      type="button"
      aria-label="Back to top"
      data-testid="backtotop-container"
      {...rest}
      className={classes(styles.button, className)}
      data-kit={kitLine.release}
      data-shown={isShown || undefined}
      data-of-page={!elementRef || undefined}
      style={{ transitionDuration: `${animationDuration}ms`, ...style }}
      onClick={scrollToTop}
    >
      <img src={Icon.ArrowUp} alt="arrow up" />
    </button>
  );
  return elementRef ? button : createPortal(button, document.body);
}
