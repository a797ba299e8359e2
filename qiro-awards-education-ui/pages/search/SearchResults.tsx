/** What a search has found, by words or by a tag. */
export function SearchResults() {
  return <h1>Search results</h1>;
}
