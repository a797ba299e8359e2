import { expect, test, vi } from 'vitest';
import { readStorage, writeStorage } from './index.ts';

test('where storage is refused, the parts of a page still find what they leave each other', () => {
  const refused = vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('The operation is insecure', 'SecurityError');
  });
  expect(readStorage('appName')).toBeNull();
  writeStorage('appName', 'transactionUI');
  expect(readStorage('appName')).toBe('transactionUI');
  writeStorage('appName', null);
  expect(readStorage('appName')).toBeNull();
  refused.mockRestore();
});
