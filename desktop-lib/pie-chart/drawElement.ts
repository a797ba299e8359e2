import DOMPurify from 'dompurify';

type Attributes = Readonly<Record<string, string | number>>;
type Content = readonly (Node | string)[];

/** An element of the drawing. */
export function drawElement<Name extends 'svg' | 'g' | 'path' | 'line'>(name: Name, attributes: Attributes) {
  const element = document.createElementNS('http://www.w3.org/2000/svg', name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  return element;
}

/** An element of the page. Texts in it are plain text, never markup. */
export function pageElement<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  attributes: Attributes,
  ...content: Content
): HTMLElementTagNameMap[Name] {
  const element = document.createElement(name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  element.append(...content);
  return element;
}

/** What a caller's function gave for showing: an element, or markup, from which all that could run is taken. */
export const showable = (content: unknown): Node =>
  content instanceof Node
    ? content.cloneNode(true)
    : (DOMPurify.sanitize(String(content ?? ''), { RETURN_DOM_FRAGMENT: true }) ?? new DocumentFragment());
