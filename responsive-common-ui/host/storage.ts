/** What could not be stored, for as long as the page lives. */
const unstored = new Map<string, string>();

/** What is in session storage is gone with the page's tab, and stays over a reload. */
type StorageKind = 'local' | 'session';

/**
 * A text that the phone app or a page left in the web view's storage, or null. Storage can be switched off in a
 * web view, and a page must show all the same.
 */
export function readStorage(key: string, kind: StorageKind = 'local'): string | null {
  try {
    return window[`${kind}Storage`].getItem(key);
  } catch {
    return unstored.get(key) ?? null;
  }
}

/** Leaves a text in storage for other parts of the page, or for later; null takes it away. */
export function writeStorage(key: string, text: string | null, kind: StorageKind = 'local'): void {
  try {
    const storage = window[`${kind}Storage`];
    if (text === null) storage.removeItem(key);
    else storage.setItem(key, text);
  } catch {
    if (text === null) unstored.delete(key);
    else unstored.set(key, text);
  }
}
