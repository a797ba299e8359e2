/** Counts the screens that show each record. */
export function createReaders() {
  const counts = new Map<string, number>();

  return {
    has: (record: string) => counts.has(record),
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

export type Readers = ReturnType<typeof createReaders>;
