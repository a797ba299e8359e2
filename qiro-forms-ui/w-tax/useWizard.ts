import { updateSession, useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import { resources, useResource } from '../open-form/requests/resources.ts';
import type { WTaxAnswers } from './answers/wTaxAnswers.ts';
import { readAddressWords } from './personal-information/addressWords.ts';
import type { Surroundings } from './steps.ts';
import { namesOf } from './useCountryOptions.ts';
import { changeAnswers } from './wizard.ts';

/** The answers for a screen of the wizard, and the ways to change them. */
export function useWizard() {
  const store = useFormsStore();
  return {
    answers: useFormsState(({ form }) => form.wTaxForm.data),
    change: (change: (answers: WTaxAnswers) => WTaxAnswers) => changeAnswers(store, change),
    openModal: (showModalId: string) => store.dispatch(updateSession({ showModalId })),
    closeModal: () => store.dispatch(updateSession({ showModalId: '' })),
  };
}

/** What the steps look at beside the answers. */
export function useSurroundings(): Surroundings {
  const { data: configuration } = useResource('configProperties');
  const { data: participant } = useResource('participantDetail');
  const treatyCountries = namesOf(resources.useData('countries', { category: 'CDB_TAX_TREATY' }));
  return { words: readAddressWords(configuration), participant, treatyCountries };
}
