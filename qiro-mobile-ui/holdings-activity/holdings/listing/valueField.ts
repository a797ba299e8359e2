import type { TextKey } from '../../../core/texts/index.ts';
import type { Field } from '../../records/field.ts';
import { number } from '../../records/numbers.tsx';

/** What a record of a listing is worth, beside the share price from which that follows. */
export const valueField = (id: string, label: TextKey): Field<object> => ({
  id,
  label,
  draw: number(2, '0'),
  currency: 'preferred',
  hasPrice: true,
});
