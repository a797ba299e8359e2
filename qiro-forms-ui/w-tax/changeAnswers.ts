import { type FormsStore, updateForm, updateSession } from '../open-form/formsStore.ts';
import type { WTaxAnswers } from './answers/wTaxAnswers.ts';

/** Changes the answers. The session says which form they make, for the page around the wizard. */
export function changeAnswers(store: FormsStore, change: (answers: WTaxAnswers) => WTaxAnswers): void {
  const answers = change(store.getState().form.wTaxForm.data);
  store.dispatch(updateForm('wTaxForm', { data: answers }));
  store.dispatch(updateSession({ formType: answers.wformType }));
}
