/**
 * Whether the app's server can be reached right now, also where a new release has taken the place of this one's files.
 * Some browsers don't ask again for a module that has failed once, as long as the page lives: what can wait is better
 * not asked for without a connection.
 */
export const isReachable = (): Promise<boolean> =>
  fetch(import.meta.url, { method: 'HEAD', cache: 'no-store' }).then(
    ({ status }) => status < 500,
    () => false,
  );
