/** What came since the participant's last visit. */
export function NewArticles() {
  return <h1>New articles</h1>;
}
