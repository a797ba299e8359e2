import DOMPurify from 'dompurify';
import { type ComponentProps, type ElementType, type MouseEvent, useCallback, useContext } from 'react';
import { classes } from '../components/classes.ts';
import { confineFrames } from './confineFrames.ts';
import { followLink, openBesidePage } from './followLink.ts';
import { LinkSender } from './LinkSender.ts';
import styles from './SafeContent.module.css';

export interface SafeContentProps extends Omit<ComponentProps<'div'>, 'children' | 'ref'> {
  /** A text with markup. What is filled into it goes through `escapeValues` before. */
  markup: string;
  /**
   * Changes the cleaned content before it shows, such as where its links lead. Another function makes the content
   * anew, so keep it between renders.
   */
  prepare?: ((content: DocumentFragment) => void) | undefined;
  /** Frames of other sites show as well. */
  hasFrames?: boolean;
  /** Parts of the text may be placed, such as a caption over its picture, but not outside the text's own box. */
  hasPlacedParts?: boolean;
  as?: ElementType;
}

/** With these a text could ask for something in the app's name, or change how the app looks. */
const FORBIDDEN = ['form', 'input', 'button', 'select', 'textarea', 'dialog', 'style'];

/**
 * Shows a text of the services with its formatting and links, but with nothing that could run in the page. A link
 * never takes the page away: `onClick` may follow it and prevent what else would happen.
 */
export function SafeContent({
  markup,
  prepare,
  hasFrames = false,
  hasPlacedParts = false,
  as: Element = 'div',
  className,
  onClick,
  ...rest
}: SafeContentProps) {
  const sender = useContext(LinkSender);
  const showContent = useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const content = clean(markup, hasFrames);
      prepare?.(content);
      openBesidePage(content);
      if (!hasPlacedParts) keepInPlace(content);
      element.replaceChildren(content);
    },
    [markup, prepare, hasFrames, hasPlacedParts],
  );
  function handleClick(event: MouseEvent<HTMLDivElement>) {
    onClick?.(event);
    followLink(event, sender);
  }
  return (
    <Element
      {...rest}
      className={classes(className, hasPlacedParts && styles.confined)}
      ref={showContent}
      onClick={handleClick}
    />
  );
}

/** Whether anything of a text can be seen once it is safe: scanned pages have pictures alone. */
export function showsAnything(markup: string): boolean {
  const content = clean(markup, false);
  return content.textContent.trim() !== '' || content.querySelector('img[src], svg') !== null;
}

function clean(markup: string, hasFrames: boolean): DocumentFragment {
  const content =
    DOMPurify.sanitize(markup, {
      RETURN_DOM_FRAGMENT: true,
      FORBID_TAGS: FORBIDDEN,
      ...(hasFrames && { ADD_TAGS: ['iframe'], ADD_ATTR: ['allowfullscreen'] }),
    }) ?? new DocumentFragment();
  confineFrames(content);
  return content;
}

/** Has no part of a text lie over the page, such as over its buttons. */
function keepInPlace(content: DocumentFragment): void {
  for (const { style } of content.querySelectorAll<HTMLElement>('[style]')) style.removeProperty('position');
}
