/*
 * Breaks storage in two ways, on every access or on writing alone, and checks that a written text
 * can still be read back, by its own kind of storage only.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { readStorage, writeStorage } from './index.ts';

const fail = (name: string) => () => {
  throw new DOMException('No storage', name);
};

test.each([
  {
    storage: 'refused',
    breakStorage: () => vi.spyOn(window, 'localStorage', 'get').mockImplementation(fail('SecurityError')),
  },
  {
    storage: 'full',
    breakStorage: () => vi.spyOn(Storage.prototype, 'setItem').mockImplementation(fail('QuotaExceededError')),
  },
])(
  'where storage is $storage, the parts of a page still find what they leave each other',
  ({ breakStorage }) => {
    const broken = breakStorage();
    onTestFinished(() => broken.mockRestore());
    expect(readStorage('appName')).toBeNull();
    writeStorage('appName', 'transactionUI');
    expect(readStorage('appName')).toBe('transactionUI');
    expect(readStorage('appName', 'session')).toBeNull();
    // The copy in memory goes before storage is touched, so this works while access throws, and
    // the next case starts from null again.
    writeStorage('appName', null);
    expect(readStorage('appName')).toBeNull();
  },
);
