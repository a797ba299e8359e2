import type { ListingCriteria, ListingFilter } from './filterSections.ts';
import { predicateOf } from './predicateOf.ts';

/** The records of a listing that pass its filter, in their order. */
export function filterRecords<Row extends object>(
  { sections, recordType }: ListingCriteria,
  filter: ListingFilter,
  records: readonly Row[],
): Row[] {
  const predicates = sections.flatMap((section) => {
    const passes = predicateOf(section, filter);
    return passes ? [{ member: section.recordProperty, passes }] : [];
  });
  if (recordType) predicates.push({ member: 'type', passes: (type) => type === recordType });
  return records.filter((record) =>
    predicates.every(({ member, passes }) => passes(Reflect.get(record, member))),
  );
}

/** Whether the participant has narrowed a listing. The status tab does not count. */
export const isNarrowed = ({ defaults }: ListingCriteria, filter: ListingFilter): boolean =>
  Object.entries(defaults).some(([name, value]) => filter[name] !== value);
