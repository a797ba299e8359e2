/** The current time in milliseconds since 1970-01-01 00:00 UTC. */
export function getNow(): number {
  return Date.now();
}
