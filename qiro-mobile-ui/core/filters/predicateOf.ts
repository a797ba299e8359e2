import type { DateArray } from '@zek/responsive-common-ui';
import type { CheckboxesSection, DateRangeSection, FilterSection, ListingFilter } from './filterSections.ts';

type Predicate = (value: unknown) => boolean;

/** What one criterion asks of a record's member, or nothing while the criterion lets all pass. */
export function predicateOf(section: FilterSection, filter: ListingFilter): Predicate | undefined {
  switch (section.type) {
    case 'STATUS': {
      const texts = section.statuses[String(filter.byStatus)] ?? [];
      return (value) => texts.some((text) => text === value);
    }
    case 'DATE_RANGE':
      return datePredicate(section, filter);
    case 'CHECKBOXES':
      return checkboxPredicate(section, filter);
    case 'RADIO':
      return filter[section.value] ? undefined : (value) => Number(value) > 0;
  }
}

/** Bounds count as whole days. A lower bound also hides what is dated after today. */
function datePredicate({ limiters }: DateRangeSection, filter: ListingFilter): Predicate | undefined {
  const from = dayOf(filter[limiters.from]);
  const to = dayOf(filter[limiters.to]);
  const today = dayOf(new Date());
  const hasFrom = !Number.isNaN(from);
  const hasTo = !Number.isNaN(to);
  if (!hasFrom && !hasTo) return undefined;
  return (value) => {
    const day = dayOf(value);
    return (!hasFrom || (day >= from && day <= today)) && (!hasTo || day <= to);
  };
}

function checkboxPredicate({ limiters }: CheckboxesSection, filter: ListingFilter): Predicate | undefined {
  const hidden = limiters.filter(({ value }) => !filter[value]).flatMap(({ recordValue }) => recordValue);
  return hidden.length === 0 ? undefined : (value) => !hidden.some((text) => text === value);
}

/** A calendar day as a number that grows with time, 20240305. Without a date it is NaN, which passes no bound. */
function dayOf(value: unknown): number {
  const [year, month, day] = Array.isArray(value) ? (value as DateArray) : localDay(value);
  return year * 10_000 + month * 100 + day;
}

function localDay(value: unknown): DateArray {
  const date = value instanceof Date ? value : new Date(typeof value === 'string' ? value : Number.NaN);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()];
}
