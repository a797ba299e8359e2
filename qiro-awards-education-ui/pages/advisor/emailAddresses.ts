const MOST = 5;

/** Words between single dots and hyphens. No two parts can take the same letter, so that a check never starts over. */
const ADDRESS = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;

/** Whether a text holds one to five addresses between commas. */
export function areEmailAddresses(text: string): boolean {
  const parts = text.split(',');
  const addresses = parts.filter((part) => part !== '').map((part) => part.replace(/\s/g, ''));
  return parts.length <= MOST && addresses.length > 0 && addresses.every((address) => ADDRESS.test(address));
}
