/** The articles that the participant has read. */
export function Recents() {
  return <h1>Recently viewed</h1>;
}
