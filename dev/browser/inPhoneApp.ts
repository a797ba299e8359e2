import type { Page } from 'playwright-core';

/**
 * Puts a page that is opened by itself into the phone app, as the awards-education portal knows it: by a handler that
 * carries requests, and by where its content is. `library` is one of the stand-in content service.
 */
export const inPhoneApp = (page: Page, library: string | number = 'sample') =>
  page.addInitScript(carryRequests, library);

/** Runs in the page, before its own scripts. */
export function carryRequests(library: string | number): void {
  if (location.protocol === 'about:') return;
  sessionStorage.setItem('qiro.kc.aembaseurl', `/education-content/${library}`);
  const carry = async (text: string) => {
    const { action, id, value } = JSON.parse(text);
    if (action !== 'fetch') return;
    const reply = await fetch(value.uri, { method: value.method, body: value.body }).catch(() => null);
    // A page never hears of a reply that is lost.
    if (!reply) return;
    const payload = await reply
      .clone()
      .json()
      .catch(() => reply.text());
    window.postMessage({ action, id, value: { status: reply.status, payload } });
  };
  Object.assign(window, { dataMessageHandler: { postMessage: carry } });
}
