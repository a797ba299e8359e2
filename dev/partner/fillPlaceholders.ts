/** Fills a host page in as the phone app does before it loads it: plain replacement of text. */
export function fillPlaceholders(template: string, values: Readonly<Record<string, string>>): string {
  return Object.entries(values).reduce(
    (html, [placeholder, value]) => html.replaceAll(placeholder, () => value),
    template,
  );
}
