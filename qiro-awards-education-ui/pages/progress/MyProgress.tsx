/** How much of each award type the participant has read, and the trophies for it. */
export function MyProgress() {
  return <h1>My progress</h1>;
}
