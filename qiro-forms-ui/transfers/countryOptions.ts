/*
 * Turns country groups into options for a list, sorted by name.
 */
import type { ListOption } from '../engine/fields/FormField.tsx';
import type { CountryCurrencyGroup } from '../open-form/requests/resources.ts';

/**
 * Equal names give 0, and the stable sort then keeps their order.
 */
export const byName = (one: ListOption, other: ListOption) =>
  one.name < other.name ? -1 : Number(one.name > other.name);

/** The countries that money and shares can go to. */
export const countryOptions = (groups: readonly CountryCurrencyGroup[]): ListOption[] =>
  groups.map(({ country }) => ({ id: country.countryId, name: country.name })).toSorted(byName);
