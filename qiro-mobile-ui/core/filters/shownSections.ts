import { utils } from '@zek/responsive-common-ui';
import { isSameDay, isValid, max, min } from 'date-fns';
import type {
  CheckboxesSection,
  DateRangeSection,
  FilterSection,
  ListingFilter,
  RadioSection,
} from './filterSections.ts';

/** The day from which dates can be chosen where no record is older. */
const startTime = new Date();

/** The days between which a date can be chosen. */
interface DateBounds {
  earliest: Date;
  latest: Date;
}

/** A criterion that the filter screen offers. The status is not among them: it has its tabs. */
export type ShownSection = (DateRangeSection & DateBounds) | CheckboxesSection | RadioSection;

export const showSections = (
  sections: readonly FilterSection[],
  records: readonly object[],
): ShownSection[] =>
  sections
    .filter((section) => section.type !== 'STATUS')
    .map((section) =>
      section.type === 'DATE_RANGE'
        ? { ...section, ...selectDateBounds(records, section.recordProperty) }
        : section,
    );

/** The span of the records' dates, which always reaches to the present at least. */
function selectDateBounds(records: readonly object[], recordProperty: string): DateBounds {
  const dates = records.map((record) => readDate(Reflect.get(record, recordProperty))).filter(isValid);
  return { earliest: min([startTime, ...dates]), latest: max([new Date(), ...dates]) };
}

/** Records may lack a date, or have a text such as "TBD" in its place. */
function readDate(value: unknown): Date {
  return utils.arrayToDate(value) ?? new Date(typeof value === 'string' ? value : Number.NaN);
}

/** The date that a filter holds under `name`, or null for an open bound. */
export function dateIn(filter: ListingFilter, name: string): Date | null {
  const value = filter[name];
  return value instanceof Date ? value : null;
}

/** Whether a section is marked as changed. An upper bound of today counts as none. */
export function isSectionChanged(
  section: ShownSection,
  filter: ListingFilter,
  defaults: ListingFilter,
): boolean {
  switch (section.type) {
    case 'DATE_RANGE': {
      const from = dateIn(filter, section.limiters.from);
      const to = dateIn(filter, section.limiters.to);
      return (
        (from !== null && !isSameDay(from, section.earliest)) || (to !== null && !isSameDay(to, new Date()))
      );
    }
    case 'CHECKBOXES':
      return section.limiters.some(({ value }) => filter[value] !== defaults[value]);
    case 'RADIO':
      return filter[section.value] !== defaults[section.value];
  }
}
