/** What could not be stored, for as long as the page lives. */
const unstored = new Map<string, string>();

/**
 * A text that the phone app or a page left in the web view's storage, or null. Storage can be switched off in a
 * web view, and a page must show all the same.
 */
export function readStorage(key: string, kind: 'local' | 'session' = 'local'): string | null {
  try {
    return window[`${kind}Storage`].getItem(key);
  } catch {
    return unstored.get(key) ?? null;
  }
}

/** Leaves a text in local storage for other parts of the page; null takes it away. */
export function writeStorage(key: string, text: string | null): void {
  try {
    if (text === null) localStorage.removeItem(key);
    else localStorage.setItem(key, text);
  } catch {
    if (text === null) unstored.delete(key);
    else unstored.set(key, text);
  }
}
