/** What others read most. */
export function MostPopular() {
  return <h1>Most popular</h1>;
}
