/** The classes of a part of the grid: its own, further ones, and one for each state that it is in. */
export function getCellClassNames(
  name = '',
  extraClasses: readonly (string | undefined)[] = [],
  modifiers: Readonly<Record<string, unknown>> = {},
): string {
  const base = name ? `gc-grid-${name}` : 'gc-grid';
  const states = Object.keys(modifiers).filter((key) => modifiers[key]);
  return [base, ...extraClasses, ...states.map((key) => `${base}--${key}`)].filter(Boolean).join(' ');
}
