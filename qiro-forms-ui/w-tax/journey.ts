import type { FormsState } from '../open-form/formsStore.ts';
import { type ParticipantDetail, resources } from '../open-form/requests/resources.ts';
import type { WTaxAnswers } from './answers/wTaxAnswers.ts';
import { type AddressWords, readAddressWords } from './personal-information/addressWords.ts';

/** What decides which steps a tax form takes, and which of them are complete. */
export interface Journey {
  answers: WTaxAnswers;
  /** The words that tell a P.O. box. */
  words: AddressWords;
  participant: ParticipantDetail;
  /** Those that have a tax treaty; none before the step that asks about one has loaded them. */
  treatyCountries: readonly string[];
}

export const journeyOf = (state: Pick<FormsState, 'form' | 'resources'>): Journey => ({
  answers: state.form.wTaxForm.data,
  words: readAddressWords(resources.select(state, 'configProperties').data),
  participant: resources.select(state, 'participantDetail').data,
  treatyCountries: resources.select(state, 'countries', { category: 'CDB_TAX_TREATY' }).data,
});
