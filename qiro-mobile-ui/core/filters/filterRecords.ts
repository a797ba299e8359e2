import { filterDefinitions, type ListingKey } from './filterDefinitions.ts';
import type { ListingFilter } from './filterSections.ts';
import { predicateOf } from './predicateOf.ts';

/** The records of a listing that pass its filter, in their order. */
export function filterRecords<Row extends object>(
  key: ListingKey,
  filter: ListingFilter,
  records: readonly Row[],
): Row[] {
  const { sections, recordType } = filterDefinitions[key];
  const criteria = sections.flatMap((section) => {
    const passes = predicateOf(section, filter);
    return passes ? [{ member: section.recordProperty, passes }] : [];
  });
  if (recordType) criteria.push({ member: 'type', passes: (type) => type === recordType });
  return records.filter((record) =>
    criteria.every(({ member, passes }) => passes(Reflect.get(record, member))),
  );
}
