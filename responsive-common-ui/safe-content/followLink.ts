import type { MouseEvent } from 'react';
import { handlePostMessage, hasPhoneApp } from '../host/index.ts';
import { safeAddress } from './safeAddress.ts';

/** Has every link open a window of its own, unless `followLink` knows better. */
export function openBesidePage(content: DocumentFragment): void {
  for (const link of content.querySelectorAll(':any-link:not([href^="#"])')) {
    link.setAttribute('target', '_blank');
    link.setAttribute('rel', 'noopener');
  }
}

/**
 * Follows the tapped link of a text without leaving the page, where what was entered would be lost: in the phone app,
 * where `sender` may ask it, or to the place of the text that the link names.
 */
export function followLink(event: MouseEvent<HTMLElement>, sender: string | null): void {
  const link = event.target instanceof Element && event.target.closest(':any-link');
  if (!link || event.defaultPrevented) return;

  const address = link.getAttribute('href') ?? '';
  if (address.startsWith('#')) {
    const place = findPlace(event.currentTarget, address.slice(1));
    place?.scrollIntoView();
    if (place || sender) event.preventDefault();
  } else if (sender) {
    const url = safeAddress(address);
    if (url) handlePostMessage({ appName: sender, action: 'url', value: { url, external_browser: false } });
    // Whoever only listens to the page opens nothing: the browser does, beside it.
    if (hasPhoneApp()) event.preventDefault();
  }
}

function findPlace(content: Element, name: string): Element | null {
  const value = CSS.escape(name);
  return content.querySelector(`[id="${value}"], [name="${value}"]`);
}
