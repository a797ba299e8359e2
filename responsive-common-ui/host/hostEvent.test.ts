/*
 * Pins down which senders of window messages a listener hears. Four ways of delivering the same
 * reply must each call the listener once with that record, while a sandboxed frame posting the
 * same reply must not reach it, whether still attached or already removed. Each listener is
 * registered through one helper that ends it with its test.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { listenToHost } from './index.ts';

const reply = { action: 'fetch', id: 'fetch-1', value: { status: 200 } };

function listen() {
  const heard = vi.fn();
  onTestFinished(listenToHost(heard));
  return heard;
}

test.each([
  { way: 'posted to the window', speak: () => window.postMessage(reply, '*') },
  { way: 'dispatched', speak: () => window.dispatchEvent(new MessageEvent('message', { data: reply })) },
  {
    way: 'dispatched with an origin',
    speak: () =>
      window.dispatchEvent(new MessageEvent('message', { data: reply, origin: 'https://phone.test' })),
  },
  {
    way: 'dispatched as a plain event',
    speak: () => window.dispatchEvent(Object.assign(new Event('message'), { data: reply })),
  },
])('a reply that the phone app has $way is heard', async ({ speak }) => {
  const heard = listen();
  speak();
  await expect.poll(() => heard.mock.calls).toEqual([[reply]]);
});

test('a frame cannot speak for the phone app, nor can it once it is gone', async () => {
  const heard = listen();
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-scripts');
  const post = `parent.postMessage(${JSON.stringify(reply)}, '*');`;
  frame.srcdoc = `<script>${post}${post}</script>`;
  const isWithoutSender: boolean[] = [];
  const removeFrame = ({ source }: MessageEvent) => {
    isWithoutSender.push(source === null);
    frame.remove();
  };
  // Added after the listener under test, so that one has already seen a message when the frame
  // goes. Removing the frame at its first message leaves the second, already posted, with a null
  // source.
  window.addEventListener('message', removeFrame);
  onTestFinished(() => window.removeEventListener('message', removeFrame));
  onTestFinished(() => frame.remove());
  // On a busy machine, the second message may be lost with its frame.
  const speakAgain = () => {
    if (!frame.isConnected) document.body.append(frame);
    return isWithoutSender;
  };
  await expect.poll(speakAgain).toContain(true);
  expect(isWithoutSender).toContain(false);
  expect(heard).not.toHaveBeenCalled();
});
