/**
 * Whether the app's files can be had right now. Some browsers don't ask again for a module that has failed once, as
 * long as the page lives: what can wait is better not asked for without a connection.
 */
export const isReachable = (): Promise<boolean> =>
  fetch(import.meta.url, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
