import type { TextKey } from '#core/texts/index.ts';

/** The criteria of one listing: its status tab, date bounds (null: open) and switches, by name. */
export type ListingFilter = Readonly<Record<string, string | boolean | Date | null>>;

interface StatusSection {
  type: 'STATUS';
  recordProperty: string;
  /** The status texts of the services by the tab under which they show. */
  statuses: Readonly<Record<string, readonly string[]>>;
}

export interface DateRangeSection {
  type: 'DATE_RANGE';
  label: TextKey;
  recordProperty: string;
  limiters: { from: string; to: string };
}

interface CheckboxLimiter {
  label: TextKey;
  /** The name of the switch. */
  value: string;
  /** The record values that show only while the switch is on. */
  recordValue: string | readonly string[];
}

export interface CheckboxesSection {
  type: 'CHECKBOXES';
  label: TextKey;
  recordProperty: string;
  limiters: readonly CheckboxLimiter[];
}

export interface RadioSection {
  type: 'RADIO';
  label: TextKey;
  recordProperty: string;
  value: string;
  limiters: readonly { id: number; label: TextKey; value: boolean }[];
}

/** One criterion, from which its screen, its defaults and its predicate are made. */
export type FilterSection = StatusSection | DateRangeSection | CheckboxesSection | RadioSection;

export const status = (recordProperty: string, statuses: StatusSection['statuses']): StatusSection => ({
  type: 'STATUS',
  recordProperty,
  statuses,
});

export const dateRange = (label: TextKey, recordProperty: string): DateRangeSection => ({
  type: 'DATE_RANGE',
  label,
  recordProperty,
  limiters: { from: `${recordProperty}From`, to: `${recordProperty}To` },
});

export const checkboxes = (
  label: TextKey,
  recordProperty: string,
  ...limiters: readonly CheckboxLimiter[]
): CheckboxesSection => ({ type: 'CHECKBOXES', label, recordProperty, limiters });

export const includeZero = (label: TextKey, recordProperty: string): RadioSection => ({
  type: 'RADIO',
  label,
  recordProperty,
  value: `${recordProperty}IncludeZero`,
  limiters: [
    { id: 0, label: 'holdings.filter.radio.include.zero', value: true },
    { id: 1, label: 'holdings.filter.radio.exclude.zero', value: false },
  ],
});

/** What one listing can be narrowed by. */
export interface ListingCriteria {
  sections: readonly FilterSection[];
  /** The criteria before the participant changes any, without the status tab. */
  defaults: ListingFilter;
  /** Two listings may show one list: then each names the type of its records. */
  recordType?: string;
}

export const criteria = (sections: readonly FilterSection[], recordType?: string): ListingCriteria => ({
  sections,
  defaults: Object.fromEntries(sections.flatMap(defaultMembers)),
  ...(recordType && { recordType }),
});

function defaultMembers(section: FilterSection): [name: string, value: boolean | null][] {
  switch (section.type) {
    case 'STATUS':
      return [];
    case 'DATE_RANGE':
      return [
        [section.limiters.from, null],
        [section.limiters.to, null],
      ];
    case 'CHECKBOXES':
      return section.limiters.map(({ value }) => [value, true]);
    case 'RADIO':
      return [[section.value, true]];
  }
}
