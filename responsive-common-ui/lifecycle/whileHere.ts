/**
 * Ends with the work, but never for a participant who has gone to another address meanwhile: what would follow on it
 * belongs to the one that they have left.
 */
export async function whileHere<Result>(work: Result | Promise<Result>): Promise<Result> {
  let isHere = true;
  const leave = () => {
    isHere = false;
  };
  window.addEventListener('hashchange', leave, { once: true });
  const result = await work;
  return isHere ? result : new Promise(() => {});
}
