/** What is in session storage is gone with the page's tab, and stays over a reload. */
type StorageKind = 'local' | 'session';

/** What could not be stored, for as long as the page lives: storage may be switched off or full. */
const unstored = { local: new Map<string, string>(), session: new Map<string, string>() };

/**
 * A text that the phone app or a page left in the web view's storage, or null. Without storage, a page must show all
 * the same.
 */
export function readStorage(key: string, kind: StorageKind = 'local'): string | null {
  try {
    return unstored[kind].get(key) ?? window[`${kind}Storage`].getItem(key);
  } catch {
    return null;
  }
}

/** Leaves a text in storage for other parts of the page, or for later; null takes it away. */
export function writeStorage(key: string, text: string | null, kind: StorageKind = 'local'): void {
  unstored[kind].delete(key);
  try {
    const storage = window[`${kind}Storage`];
    if (text === null) storage.removeItem(key);
    else storage.setItem(key, text);
  } catch {
    if (text !== null) unstored[kind].set(key, text);
  }
}
