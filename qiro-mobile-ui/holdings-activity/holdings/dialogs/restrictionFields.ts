/*
 * Lists the fields of a restriction in the order the dialog shows them. Labels that may be codes
 * pass through sofCode, which hands "1283" to code for "sofcode.1283".
 */
import { code, date } from '@zek/responsive-common-ui/records';
import type { Draw, Field } from '#core/records/field.ts';

/** A code such as "sofcode.1283", whose text stands under the part after the prefix. */
const sofCode: Draw = (value, ...rest) =>
  code(typeof value === 'string' ? value.replace('sofcode.', '') : value, ...rest);

/**
 * Awards and shares use the same list, so a change here affects both.
 */
export const restrictionFields: readonly Field[] = [
  { id: 'creationDate', label: 'restrictions.creation.date', draw: date() },
  { id: 'restrictionTypeLabel', label: 'restrictions.restriction.type.label', draw: sofCode },
  { id: 'startDate', label: 'restrictions.start.date', draw: date() },
  { id: 'endDate', label: 'restrictions.end.date', draw: date() },
  { id: 'reasonLabel', label: 'restrictions.reason.label', draw: sofCode, isWide: true },
  { id: 'reasonDescription', label: 'restrictions.reason.description', isWide: true },
];
