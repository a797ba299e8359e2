/**
 * Ends with the work, but never for a participant who has gone to another address meanwhile: what would follow on it
 * belongs to the one that they have left. `forget` is called when they go, also after the work has ended.
 */
export async function whileHere<Result>(
  work: Result | Promise<Result>,
  forget?: () => void,
): Promise<Result> {
  let isHere = true;
  const leave = () => {
    isHere = false;
    forget?.();
  };
  window.addEventListener('hashchange', leave, { once: true });
  const result = await work;
  return isHere ? result : new Promise(() => {});
}
