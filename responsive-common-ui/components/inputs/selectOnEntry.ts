import type { FocusEvent } from 'react';

/**
 * Selects an amount when a tap opens its field, so that what is typed replaces it, wherever the tap was. Other fields,
 * such as names and account numbers, are corrected rather than replaced. By keyboard, browsers select all anyway.
 */
export function selectOnEntry({ currentTarget: field }: FocusEvent<HTMLInputElement>): void {
  if (field.inputMode !== 'decimal') return;
  const entry = new AbortController();
  const { signal } = entry;
  // The tap moves the caret after it has given the focus.
  field.addEventListener('click', () => field.select(), { signal, once: true });
  // A later tap is meant to move it.
  for (const end of ['input', 'blur']) field.addEventListener(end, () => entry.abort(), { signal });
}
