import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import { hasPage } from './routes.ts';

/**
 * Where a link of a text leads: to a place in the same text ("#name"), to a page of the portal ("#/myprogress") or out
 * of it. Nowhere, if the portal has no such page or the address could run a script.
 */
function readLink(address: string): string | undefined {
  if (/^#(?!\/|awardtype\/)/i.test(address)) return address;
  return /^(#|\/*awardtype(\/|$))/i.test(address) ? toPage(address) : toOutside(address);
}

/** Where the link of an offer leads, whose paths are all pages of the portal. */
export function readOfferLink(address: string): string | undefined {
  // The address behind a redirection, such as "/go?to=https://…", leads out as well. Capitals may stand in an id.
  return /^([a-z]+:|www\.|\/\/)/i.test(address) || address.includes('http')
    ? toOutside(address)
    : toPage(address);
}

function toPage(address: string): string | undefined {
  const route = `/${address.replace(/^#/, '').split('/').filter(Boolean).join('/')}`;
  return hasPage(route) ? `#${route}` : undefined;
}

const toOutside = (address: string) => safeAddress(address.replace(/^www\./i, 'https://$&')) || undefined;

/** Has the links of a text lead where they can. `addition` is put behind the addresses of other sites. */
export function directLinks(content: DocumentFragment, addition = ''): void {
  for (const link of content.querySelectorAll(':any-link')) {
    const address = readLink(link.getAttribute('href') ?? '');
    if (address === undefined) link.removeAttribute('href');
    else link.setAttribute('href', /^(#|mailto:|sms:|tel:)/i.test(address) ? address : address + addition);
  }
}
