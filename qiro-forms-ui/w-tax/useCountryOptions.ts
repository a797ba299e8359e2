import type { ListOption } from '../engine/fields/FormField.tsx';
import { useResource } from '../open-form/requests/resources.ts';
import { isSameCountry } from './answers/wTaxAnswers.ts';

/**
 * The countries of a list, for a field that holds a name. What is chosen keeps its spelling, and stays on offer where
 * it was stored under another name; a treaty that has ended does not.
 */
export function useCountryOptions(category: 'CDB' | 'CDB_TAX_TREATY', ...chosen: string[]) {
  const { data, ...state } = useResource('countries', { category });
  const isIn = (names: readonly string[], name: string) => names.some((other) => isSameCountry(name, other));
  const kept = chosen.filter((name) => name && (category === 'CDB' || isIn(data, name)));
  const names = new Set([...kept, ...data.filter((name) => !isIn(kept, name))]);
  return { ...state, options: [...names].toSorted().map((name): ListOption => ({ id: name, name })) };
}
