import type { HTMLAttributes } from 'react';
import { readEntries } from './readEntries.ts';

export interface REntriesProps extends HTMLAttributes<HTMLDivElement> {
  /** The JSON text of a list of entries with `key` and `value`. */
  value?: number | string | null;
  /** The text of a key. */
  t: (key: string) => string;
  notAvailableLabel?: string;
}

/** A line for each entry: its value and the text of its key. */
export function REntries({ value, t, notAvailableLabel = 'N/A', ...rest }: REntriesProps) {
  const entries = readEntries(value ?? '');
  return entries.length === 0
    ? notAvailableLabel
    : entries.map((entry, index) => (
        <div key={index} {...rest}>
          {entry.value}
          {'\u00a0'}
          {t(entry.key)}
        </div>
      ));
}
