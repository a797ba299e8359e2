/** Knows which screens show each record. */
export function createViewers() {
  const counts = new Map<string, number>();
  const loadedAhead = new Set<string>();

  return {
    has: (record: string) => counts.has(record),
    /** Keeps in mind that a record was asked for before a screen shows it. */
    addLoadedAhead: (record: string) => void loadedAhead.add(record),
    isLoadedAhead: (record: string) => loadedAhead.has(record),
    /** Whether the screen that shows a record now finds it loaded ahead. This holds for one: the next comes later. */
    takeLoadedAhead: (record: string) => loadedAhead.delete(record),
    /** Counts one more until the returned function is called. */
    add(record: string): () => void {
      counts.set(record, (counts.get(record) ?? 0) + 1);
      return () => {
        const left = (counts.get(record) ?? 0) - 1;
        if (left > 0) counts.set(record, left);
        else counts.delete(record);
      };
    },
  };
}

export type Viewers = ReturnType<typeof createViewers>;
