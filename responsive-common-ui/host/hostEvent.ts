import { isRecord } from './hostMessage.ts';

/** What the phone app says to a page: a reply to a `fetch` message, or an event such as "refetchData". */
export interface HostEvent {
  action: unknown;
  id: unknown;
  value: unknown;
}

/**
 * Calls `listener` with each record that the phone app posts, and returns the function that ends this.
 * The app speaks through the page's own window or the embedding one. Frames inside the page, such as a
 * partner's or a video's, are not listened to: they could answer a request in the app's name.
 */
export function listenToHost(listener: (data: Record<string, unknown>) => void): () => void {
  const handleMessage = ({ data, source }: MessageEvent<unknown>) => {
    const isFromHost = source === null || source === window || source === window.parent;
    if (isFromHost && isRecord(data)) listener(data);
  };
  window.addEventListener('message', handleMessage);
  return () => window.removeEventListener('message', handleMessage);
}

export function isHostEvent(data: Record<string, unknown>): data is Record<string, unknown> & HostEvent {
  return 'action' in data && 'id' in data && 'value' in data;
}
