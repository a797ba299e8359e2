/** Puts each value in every place that a text marks with its number: "{0}" and so on. */
export const fillEvery = (text: string, ...values: (string | number)[]): string =>
  values.reduce<string>((filled, value, index) => filled.replaceAll(`{${index}}`, () => String(value)), text);
