/** A path in which each value stands percent-encoded, as one segment or one query value. */
export function encodePath(texts: TemplateStringsArray, ...values: (string | number | null | undefined)[]) {
  return texts.map((text, index) => text + encodeURIComponent(values[index] ?? '')).join('');
}
