import { resources } from '../requests/resources.ts';
import { type FormsState, useFormsState } from '../store/formsStore.ts';
import { translateFieldError } from './translateFieldError.ts';

/** Turns errors of fields into their texts. */
export function useErrorText(): (error: string) => string {
  const countryName = useFormsState(selectWireCountryName);
  return (error) => translateFieldError(error, countryName);
}

/** The country that an international wire goes to. */
function selectWireCountryName(state: FormsState): string | undefined {
  const { countryId } = state.form.international.data.wireInstruction;
  const groups = resources.select(state, 'countryCurrency').data;
  return groups.find(({ country }) => String(country.countryId) === String(countryId.value))?.country.name;
}
