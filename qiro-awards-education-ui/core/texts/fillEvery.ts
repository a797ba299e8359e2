/** Puts a name in every place that a text marks with "{0}". */
export const fillEvery = (text: string, name: string | number): string =>
  text.replaceAll('{0}', () => String(name));
