import type { TextKey } from '../texts/index.ts';

/** The criteria of one listing: its status tab, date bounds (null: open) and switches, by name. */
export type ListingFilter = Readonly<Record<string, string | boolean | Date | null>>;

export const FILTER_SECTION_TYPE = {
  STATUS: 'STATUS',
  DATE_RANGE: 'DATE_RANGE',
  CHECKBOXES: 'CHECKBOXES',
  RADIO: 'RADIO',
} as const;

interface StatusSection {
  type: typeof FILTER_SECTION_TYPE.STATUS;
  recordProperty: string;
  /** The status texts of the services by the tab under which they show. */
  statuses: Readonly<Record<string, readonly string[]>>;
}

export interface DateRangeSection {
  type: typeof FILTER_SECTION_TYPE.DATE_RANGE;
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
  type: typeof FILTER_SECTION_TYPE.CHECKBOXES;
  label: TextKey;
  recordProperty: string;
  limiters: readonly CheckboxLimiter[];
}

export interface RadioSection {
  type: typeof FILTER_SECTION_TYPE.RADIO;
  label: TextKey;
  recordProperty: string;
  value: string;
  limiters: readonly { id: number; label: TextKey; value: boolean }[];
}

/** One criterion, from which its screen, its defaults and its predicate are made. */
export type FilterSection = StatusSection | DateRangeSection | CheckboxesSection | RadioSection;

export const status = (recordProperty: string, statuses: StatusSection['statuses']): StatusSection => ({
  type: FILTER_SECTION_TYPE.STATUS,
  recordProperty,
  statuses,
});

export const dateRange = (label: TextKey, recordProperty: string): DateRangeSection => ({
  type: FILTER_SECTION_TYPE.DATE_RANGE,
  label,
  recordProperty,
  limiters: { from: `${recordProperty}From`, to: `${recordProperty}To` },
});

export const checkboxes = (
  label: TextKey,
  recordProperty: string,
  ...limiters: readonly CheckboxLimiter[]
): CheckboxesSection => ({ type: FILTER_SECTION_TYPE.CHECKBOXES, label, recordProperty, limiters });

export const includeZero = (label: TextKey, recordProperty: string): RadioSection => ({
  type: FILTER_SECTION_TYPE.RADIO,
  label,
  recordProperty,
  value: `${recordProperty}IncludeZero`,
  limiters: [
    { id: 0, label: 'holdings.filter.radio.include.zero', value: true },
    { id: 1, label: 'holdings.filter.radio.exclude.zero', value: false },
  ],
});

/** The criteria as they stand before the participant changes any, without the status tab. */
export function defaultsOf(sections: readonly FilterSection[]): ListingFilter {
  return Object.fromEntries(sections.flatMap(defaultMembers));
}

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
