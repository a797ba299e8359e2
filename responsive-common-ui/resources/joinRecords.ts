interface LoadedRecord {
  isLoading: boolean;
  error: string | null;
  reload: () => void;
}

/** How several fetched records stand together. */
export function joinRecords(...records: readonly LoadedRecord[]) {
  const isLoading = records.some((record) => record.isLoading);
  const hasFailed = !isLoading && records.some(({ error }) => error !== null);
  return {
    isLoading,
    hasFailed,
    isLoaded: !isLoading && !hasFailed,
    /** Asks for all of them again, also for those that are there. */
    reload() {
      for (const record of records) record.reload();
    },
  };
}
