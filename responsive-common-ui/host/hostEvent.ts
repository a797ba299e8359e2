import { isRecord } from './isRecord.ts';

/** What the phone app says to a page: a reply to a `fetch` message, or an event such as "refetchData". */
export interface HostEvent {
  action: unknown;
  id: unknown;
  value: unknown;
}

/**
 * Calls `listener` with each record that the phone app posts, and returns the function that ends this.
 * Frames inside the page, such as a partner's or a video's, are not listened to: they could answer a request in
 * the app's name.
 */
export function listenToHost(listener: (data: Record<string, unknown>) => void): () => void {
  const handleMessage = (event: MessageEvent<unknown>) => {
    if (isFromHost(event) && isRecord(event.data)) listener(event.data);
  };
  window.addEventListener('message', handleMessage);
  return () => window.removeEventListener('message', handleMessage);
}

/**
 * The phone app dispatches an event in the page, which no frame can, or posts a message: through the page's own
 * window, through the embedding one, or from outside all windows. That last one has no sender and no origin. A
 * frame that is gone by now has no sender either, but left its origin.
 */
function isFromHost({ isTrusted, source, origin }: MessageEvent): boolean {
  const isDispatched = !isTrusted;
  return isDispatched || source === window || source === window.parent || (source === null && origin === '');
}

export function isHostEvent(data: Record<string, unknown>): data is Record<string, unknown> & HostEvent {
  return 'action' in data && 'id' in data && 'value' in data;
}
