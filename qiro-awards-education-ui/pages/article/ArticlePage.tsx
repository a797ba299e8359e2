/** One article or video, with what to read next. */
export function ArticlePage() {
  return <h1>Article</h1>;
}
