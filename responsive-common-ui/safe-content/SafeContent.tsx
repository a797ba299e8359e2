import DOMPurify from 'dompurify';
import { type ComponentProps, type ElementType, useCallback } from 'react';

export interface SafeContentProps extends Omit<ComponentProps<'div'>, 'children' | 'ref'> {
  /** A text with markup. What is filled into it goes through `escapeValues` before. */
  markup: string;
  /**
   * Changes the cleaned content before it shows, such as where its links lead. Another function makes the content
   * anew, so keep it between renders.
   */
  prepare?: ((content: DocumentFragment) => void) | undefined;
  as?: ElementType;
}

/** Shows a text of the services with its formatting and links, but with nothing that could run in the page. */
export function SafeContent({ markup, prepare, as: Element = 'div', ...rest }: SafeContentProps) {
  const showContent = useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const content = DOMPurify.sanitize(markup, { RETURN_DOM_FRAGMENT: true }) ?? new DocumentFragment();
      prepare?.(content);
      element.replaceChildren(content);
    },
    [markup, prepare],
  );
  return <Element {...rest} ref={showContent} />;
}
