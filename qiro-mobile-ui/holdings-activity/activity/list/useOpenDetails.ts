import { useState } from 'react';
import type { ActivityList } from './activityList.ts';

/** The record whose details are open, so that it is found again in a list that was loaded anew. */
interface OpenDetails {
  id: string;
  /** An order that was split is several records of one reference: this is the place among them. */
  part: number;
  /** Each opening has a panel of its own: that of the last record may still be sliding away. */
  panel: number;
  isClosing: boolean;
}

/** Opens the details of one record of a list at a time. */
export function useOpenDetails<Row extends object>(
  { referenceOf }: ActivityList<Row>,
  records: readonly Row[],
) {
  const [details, setDetails] = useState<OpenDetails | null>(null);
  /** A record without a reference is known by all of its members. */
  const idOf = (record: Row) => String(referenceOf?.(record) || JSON.stringify(record));
  const findRecords = (id: string) => records.filter((record) => idOf(record) === id);
  return {
    details,
    openRecord: details ? findRecords(details.id)[details.part] : undefined,
    isListed: (id: string) => findRecords(id).length > 0,
    openDetails(record: Row) {
      const id = idOf(record);
      const { panel, isClosing } = details ?? { panel: 0, isClosing: false };
      setDetails({
        id,
        part: findRecords(id).indexOf(record),
        panel: isClosing ? panel + 1 : panel,
        isClosing: false,
      });
    },
    /** Lets these details slide away, but not those of another record that was opened meanwhile. */
    closeDetails: () =>
      setDetails((open) =>
        open && open.id === details?.id && open.part === details.part ? { ...open, isClosing: true } : open,
      ),
    /** Their panel is out of sight. */
    dismissDetails: () => setDetails((open) => (open?.panel === details?.panel ? null : open)),
  };
}
