import DOMPurify from 'dompurify';
import { type ComponentProps, type ElementType, useCallback } from 'react';

export interface SafeContentProps extends Omit<ComponentProps<'div'>, 'children' | 'ref'> {
  /** A text with markup. What is filled into it goes through `escapeValues` before. */
  markup: string;
  as?: ElementType;
}

/** Shows a text of the services with its formatting and links, but with nothing that could run in the page. */
export function SafeContent({ markup, as: Element = 'div', ...rest }: SafeContentProps) {
  const showContent = useCallback(
    (element: HTMLElement | null) =>
      element?.replaceChildren(DOMPurify.sanitize(markup, { RETURN_DOM_FRAGMENT: true }) ?? ''),
    [markup],
  );
  return <Element {...rest} ref={showContent} />;
}
