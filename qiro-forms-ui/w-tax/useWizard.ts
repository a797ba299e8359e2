import { updateSession, useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import type { ModalId } from '../open-form/sessionVariables.ts';
import type { WTaxAnswers } from './answers/wTaxAnswers.ts';
import { changeAnswers } from './changeAnswers.ts';
import { journeyOf } from './journey.ts';

/** The answers and what they depend on, for a screen of the wizard, and the ways to change them. */
export function useWizard() {
  const store = useFormsStore();
  const form = useFormsState((state) => state.form);
  const resources = useFormsState((state) => state.resources);
  return {
    ...journeyOf({ form, resources }),
    change: (change: (answers: WTaxAnswers) => WTaxAnswers) => changeAnswers(store, change),
    openModal: (showModalId: ModalId) => store.dispatch(updateSession({ showModalId })),
    closeModal: () => store.dispatch(updateSession({ showModalId: '' })),
  };
}
