/**
 * What the phone app wrote into the page's block `id`. The blocks are plain text, so that a value holding
 * quotes or markup neither breaks the page's script nor becomes part of it.
 */
export function sessionValue(id: string): string {
  return document.getElementById(id)?.textContent ?? '';
}
