/** What a link may do besides leading to a place of the page's own site. */
const FOLLOWED = new Set(['http:', 'https:', 'mailto:', 'sms:', 'tel:']);

/** The address of a link, where it may be followed; one that could run a script comes to nothing. */
export function safeAddress(address: string): string | undefined {
  try {
    return FOLLOWED.has(new URL(address, window.location.href).protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
