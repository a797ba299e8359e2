import type { FormType } from './codes.ts';
import { formKeyOf } from './store/formSlices.ts';
import { createFormsStore, type FormsStore } from './store/formsStore.ts';

/** The forms on the page, the newest last. The last one to leave stays: hosts save it afterwards. */
let openForms: readonly FormsStore[] = [];
let lastForm: FormsStore | undefined;

/** Makes a form the one that hosts speak of, until the returned function is called. */
export function showForm(store: FormsStore): () => void {
  openForms = [...openForms, store];
  lastForm = store;
  return () => {
    openForms = openForms.filter((open) => open !== store);
  };
}

export const isOpen = (store: FormsStore) => openForms.includes(store);

/** The form that a host means: the newest one on the page, of the given type where there is one. */
export function findForm(formType?: FormType | null): FormsStore {
  const ofType = openForms.findLast(
    (store) => !formType || formKeyOf(store.getState().sessionVariable.formType) === formKeyOf(formType),
  );
  lastForm = ofType ?? openForms.at(-1) ?? lastForm ?? createFormsStore(formType ?? 'ach');
  return lastForm;
}
