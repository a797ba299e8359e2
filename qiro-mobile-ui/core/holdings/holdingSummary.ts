import { sumOf } from '@zek/responsive-common-ui/format';
import type { TextKey } from '#core/texts/index.ts';

/** The types of holdings that a summary row adds up. */
const SUMMARY_FIELDS = {
  AWARDS_RSA: {
    displayName: 'holdings.awards.summary.rsa',
    fields: [
      'awardsUnitsGranted',
      'awardsUnitsVested',
      'awardsUnitsUnvested',
      'sharesAvailable',
      'todayValue',
    ],
  },
  AWARDS_OPTIONS: {
    displayName: 'holdings.awards.summary.options',
    fields: [
      'optionsGranted',
      'optionsOutstanding',
      'optionsVested',
      'pendingExercisable',
      'todayValue',
      'availableValue',
    ],
  },
  AWARDS_SAR: {
    displayName: 'holdings.awards.summary.sar',
    fields: [
      'sarsGranted',
      'sarsOutstanding',
      'sarsVested',
      'sarsExercisable',
      'todayValue',
      'availableValue',
    ],
  },
  AWARDS_RC: { displayName: 'holdings.awards.summary.rc', fields: ['todayValue'] },
  AWARDS_PSA: {
    displayName: 'holdings.awards.summary.psa',
    fields: [
      'unitsGranted',
      'unitsCurrentTarget',
      'unitsAttained',
      'unitsVested',
      'unitsUnvested',
      'sharesAvailable',
      'todayValue',
    ],
  },
  AWARDS_PC: { displayName: 'holdings.awards.summary.pc', fields: ['todayValue'] },
  SHARES_ESPP: {
    displayName: 'holdings.shares.summary.espp',
    fields: ['sharesAvailable', 'sharesUnavailable', 'availableValue', 'unrealizedGainLoss'],
  },
  SHARES_AWARDS: {
    displayName: 'holdings.shares.summary.awards',
    fields: ['sharesAvailable', 'sharesUnavailable', 'availableValue', 'unrealizedGainLoss'],
  },
} as const satisfies Record<string, { displayName: TextKey; fields: readonly string[] }>;

type SummaryType = keyof typeof SUMMARY_FIELDS;

/** What a type of holdings is called in the summary, above its listing and in analytics. */
export const titleOf = (type: SummaryType): TextKey => SUMMARY_FIELDS[type].displayName;

/** One row of a summary: the sums of all holdings of one type, each under the name of the field it adds up. */
export interface HoldingSummary {
  id: SummaryType;
  displayName: TextKey;
  [sum: string]: string | number;
}

/** Adds up one member of many records. Anything but a number, such as "TBD", adds nothing. */
export const sumBy = (records: readonly object[], field: string): number =>
  sumOf(records.map((record) => Reflect.get(record, field)).filter((value) => typeof value === 'number'));

/** The summary row of one type; none without records. */
export function buildHoldingSummary(
  records: readonly object[],
  type: SummaryType | undefined,
): [] | [HoldingSummary] {
  if (records.length === 0 || !type) return [];
  const { displayName, fields } = SUMMARY_FIELDS[type];
  const sums = fields.map((field) => [field, sumBy(records, field)]);
  return [{ id: type, displayName, ...Object.fromEntries(sums) }];
}
