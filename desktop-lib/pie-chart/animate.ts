export const cubicOut = (time: number) => 1 - (1 - time) ** 3;
export const poly5Out = (time: number) => 1 - (1 - time) ** 5;

/** Calls `draw` with a share that grows to 1 within `duration` milliseconds. Gives the function that stops it. */
export function animate(duration: number, ease: (time: number) => number, draw: (share: number) => void) {
  if (duration === 0 || window.matchMedia('(prefers-reduced-motion: reduce)').matches) {
    draw(1);
    return () => {};
  }
  const start = performance.now();
  let frame = 0;
  const step = (now: number) => {
    const time = Math.min(1, Math.max(0, (now - start) / duration));
    draw(ease(time));
    if (time < 1) frame = requestAnimationFrame(step);
  };
  step(start);
  return () => cancelAnimationFrame(frame);
}
