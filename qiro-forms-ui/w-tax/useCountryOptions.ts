import type { ListOption } from '../engine/fields/FormField.tsx';
import { useResource } from '../open-form/requests/resources.ts';

/** The countries of a list, for a field that holds a name. One that was stored under another name stays on offer. */
export function useCountryOptions(category: 'CDB' | 'CDB_TAX_TREATY', ...chosen: string[]) {
  const { data, ...state } = useResource('countries', { category });
  const names = new Set([...data, ...chosen.filter(Boolean)]);
  return { ...state, options: [...names].toSorted().map((name): ListOption => ({ id: name, name })) };
}
