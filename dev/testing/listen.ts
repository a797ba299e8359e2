import { cdp } from 'vitest/browser';
import { listenTo, readFocus } from './heard.ts';

/** The ears of a participant who does not see the page: the focus, and what live regions have said since. */
export function listen() {
  const said: string[] = [];
  listenTo((text) => said.push(text));
  const session = cdp() as unknown as { send: Parameters<typeof readFocus>[0] };
  return { said, focus: () => readFocus((method, values) => session.send(method, values)) };
}
