import type { TextTable } from './textTypes.ts';

/** A table that is made once a text is looked for in it: the first screen of a large app needs few of them. */
export function lazyTexts<const Table extends TextTable>(make: () => Table): () => Table {
  let table: Table | undefined;
  return () => {
    table ??= make();
    return table;
  };
}
