const MOST = 5;

/** Words between single dots and hyphens. No letter fits two parts, so that even a very long text is checked at once. */
const ADDRESS = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;

/** Whether a text holds one to five addresses between commas. */
export function areEmailAddresses(text: string): boolean {
  const parts = text.split(',');
  const addresses = parts.filter((part) => part !== '').map((part) => part.replace(/\s/g, ''));
  return parts.length <= MOST && addresses.length > 0 && addresses.every((address) => ADDRESS.test(address));
}
