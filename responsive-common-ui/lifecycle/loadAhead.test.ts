/*
 * Drives useLoadAhead with parts that note themselves in `asked`, and checks their order and when
 * nothing is loaded. The stages build on each other, because the hook's queue and its set of known
 * parts live as long as the module.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { type LoadedAhead, useLoadAhead } from './loadAhead.ts';

test('one part comes after another, past those that fail, and none while the participant saves data', async () => {
  const asked: string[] = [];
  const request = vi.spyOn(window, 'fetch');
  onTestFinished(() => request.mockRestore());
  let arrive = () => {};
  const parts = [
    { preload: () => Promise.reject(asked.push('broken')) },
    { preload: () => new Promise<void>((resolve) => (arrive = resolve)).finally(() => asked.push('slow')) },
    { preload: async () => asked.push('next') },
  ];
  const last = { preload: async () => asked.push('last') };
  const { rerender } = await renderHook((reached: readonly LoadedAhead[] = parts) => useLoadAhead(reached));
  // The queue starts with a head start of 1000 ms, so this first wait needs a longer timeout.
  await expect.poll(() => asked, { timeout: 5000 }).toEqual(['broken']);

  vi.stubGlobal('navigator', { connection: { saveData: false } });
  onTestFinished(() => void vi.unstubAllGlobals());
  arrive();
  await expect.poll(() => asked).toEqual(['broken', 'slow', 'next']);
  // The new array runs the effect again, but its parts are known by identity, so load returns
  // before it would ask for the connection a second time.
  await rerender([...parts]);
  // Whether there is a connection.
  expect(request).toHaveBeenCalledOnce();

  vi.stubGlobal('navigator', { connection: { saveData: true } });
  await rerender([last]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(asked).not.toContain('last');
});
