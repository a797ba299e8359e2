import type { MouseEvent } from 'react';
import { decodeSegment, handlePostMessage, hasPhoneApp } from '../host/index.ts';
import { safeAddress } from './safeAddress.ts';

/** Has the browser open links beside the page, where `followLink` leaves them to it. */
export function openBesidePage(content: DocumentFragment): void {
  for (const link of content.querySelectorAll(':any-link:not([href^="#"])')) {
    link.setAttribute('target', '_blank');
    link.setAttribute('rel', 'noopener');
  }
}

/**
 * Follows the tapped link of a text without leaving the page, where what was entered would be lost. A link to a place
 * in the text scrolls there; others are opened by the phone app, if there is a `sender` to ask it.
 */
export function followLink(event: MouseEvent<HTMLElement>, sender: string | null): void {
  const link = event.target instanceof Element && event.target.closest(':any-link');
  if (!link || event.defaultPrevented) return;

  const address = link.getAttribute('href') ?? '';
  if (address.startsWith('#')) {
    const name = address.slice(1);
    scrollTo(event.currentTarget, name);
    // What looks like a route is one, in an app whose links are left to the browser.
    if (sender || !name.startsWith('/')) event.preventDefault();
  } else if (sender) {
    const url = safeAddress(address);
    if (url) handlePostMessage({ appName: sender, action: 'url', value: { url, external_browser: false } });
    // Without a phone app, the browser opens the link beside the page.
    if (hasPhoneApp()) event.preventDefault();
  }
}

function scrollTo(content: Element, name: string): void {
  const place = findPlace(content, name) ?? findPlace(content, decodeSegment(name));
  // As in any page, "#" and "#top" lead to the beginning.
  const isTop = !place && /^(top)?$/i.test(name);
  if (isTop) content.scrollTo(0, 0);
  (isTop ? content : place)?.scrollIntoView();
}

function findPlace(content: Element, name: string): Element | null {
  const value = CSS.escape(name);
  return content.querySelector(`[id="${value}"], [name="${value}"]`);
}
