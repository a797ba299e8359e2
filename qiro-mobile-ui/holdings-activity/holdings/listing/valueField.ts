import { number } from '@zek/responsive-common-ui/records';
import { atSharePrice, converted } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import type { TextKey } from '#core/texts/index.ts';

/** What a record of a listing is worth. The label names the share price that this was worked out with. */
export const valueField = (id: string, label: TextKey): Field<object> => ({
  id,
  label,
  draw: converted(number(2, '0')),
  unit: atSharePrice((price, currency) => ` @${price} (${currency})`),
});
