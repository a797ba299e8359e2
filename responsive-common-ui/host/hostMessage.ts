import { buildSetting } from './buildSettings.ts';
import { isRecord } from './isRecord.ts';
import { readStorage } from './storage.ts';

/** What a page may ask of the phone app. Only `fetch` is answered. */
export type HostAction = 'fetch' | 'openModal' | 'closeModal' | 'open' | 'openFile' | 'url' | 'analytics';

/** The envelope of every message to the phone app. */
export interface HostMessage {
  appName: string;
  entryPoint?: string;
  action: HostAction;
  id?: number | string;
  value?: unknown;
}

interface MessageTarget {
  postMessage(payload: unknown, targetOrigin: string): void;
}

/**
 * Hands one message to the phone app. A message that cannot be posted is reported on the console and
 * dropped: the caller is never told.
 */
export function handlePostMessage({
  appName,
  entryPoint = 'index.html',
  action,
  id = Date.now(),
  value = null,
}: HostMessage): void {
  const message = { appName, entryPoint, action, id, value };
  const sendsText =
    readStorage('isPayloadStringify') === 'true' || buildSetting('IS_PAYLOAD_STRINGIFY') === 'true';

  console.log('%cpostMessage', 'color: greenyellow', withoutBody(message));
  try {
    postToHandler(handlerName(), sendsText ? JSON.stringify(message) : message);
  } catch (error) {
    console.log('%cintercepted error', 'color: orangered', error);
  }
}

const handlerName = () => readStorage('handler') || 'parent';

interface Page extends Record<string, MessageTarget | undefined> {
  webkit?: { messageHandlers?: Record<string, MessageTarget | undefined> } & MessageTarget;
}

const findSystemHandlers = () => (window as unknown as Page).webkit?.messageHandlers;

/** Whether the web view has handlers of its own for messages. They take records; those of a page may need text. */
export const hasSystemHandlers = () => findSystemHandlers() !== undefined;

/** One of the web view's handlers, where it has any, else one of the page's. */
const findHandler = (name: string) => (findSystemHandlers() ?? (window as unknown as Page))[name];

/** Whether messages reach a phone app. A page that no other one embeds would send them to itself. */
export function hasPhoneApp(): boolean {
  const target = findHandler(handlerName());
  return target !== undefined && target !== (window as unknown);
}

export function postToHandler(name: string, payload: unknown): void {
  const target = findHandler(name);
  if (!target) throw new Error(`No message handler named "${name}"`);
  target.postMessage(payload, '*');
}

/** Request bodies hold bank accounts, tax ids and identity numbers, which must not reach a log. */
function withoutBody(message: HostMessage): HostMessage {
  if (message.action !== 'fetch' || !isRecord(message.value) || !('body' in message.value)) return message;
  return { ...message, value: { ...message.value, body: HIDDEN } };
}

/** Stands in a log for what must not be read there. */
export const HIDDEN = '[hidden]';
