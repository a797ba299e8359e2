/** A function that runs `run` once, `wait` ms after the latest call of a burst, with that call's arguments. */
export function debounce<Arguments extends unknown[]>(
  run: (...given: Arguments) => unknown,
  wait: number,
): (...given: Arguments) => void {
  let timer: ReturnType<typeof setTimeout>;
  return (...given) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...given), wait);
  };
}
