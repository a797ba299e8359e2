/** The http or https address that `address` stands for; nothing for any other kind, such as "javascript:". */
export function toWebAddress(address: unknown): URL | undefined {
  if (typeof address !== 'string' || address === '') return undefined;
  try {
    const url = new URL(address, document.baseURI);
    return ['http:', 'https:'].includes(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}
