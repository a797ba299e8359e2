/** The articles of an award type, or of one of its sub-categories, by section. */
export function AwardTypePage() {
  return <h1>Award type</h1>;
}
