interface NativeHandler {
  postMessage(text: string): void;
}

/** Hands `message` as JSON text to a native handler: one of the iOS web view's, else a global object. */
export function postToNative(handlerName: string, message: unknown): void {
  const page = window as unknown as Record<string, NativeHandler | undefined> & {
    webkit?: { messageHandlers?: Record<string, NativeHandler | undefined> };
  };
  const handler = page.webkit?.messageHandlers?.[handlerName] ?? page[handlerName];
  handler?.postMessage(JSON.stringify(message));
}
