import type { FocusEvent } from 'react';

/**
 * Selects the amount that a field starts with once a tap has opened the field: what is typed takes its place, wherever
 * the tap was. Texts and account numbers, which have no decimals, are rather mended. Whoever comes by keys finds
 * everything selected already.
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
