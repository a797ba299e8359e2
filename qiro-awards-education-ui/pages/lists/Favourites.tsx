/** The articles that the participant has saved. */
export function Favourites() {
  return <h1>Favourites</h1>;
}
