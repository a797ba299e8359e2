import { type FormKey, formKeyOf } from './formSlices.ts';
import { createFormsStore, type FormsStore } from './formsStore.ts';
import type { FormType } from './formTypes.ts';

/** The forms on the page, the newest last. */
let openForms: readonly FormsStore[] = [];
/** The last form of each kind, the newest last. Kept after it was left, because hosts may save it only then. */
const lastForms = new Map<FormKey, FormsStore>();

const keyOf = (store: FormsStore) => formKeyOf(store.getState().sessionVariable.formType);

/** Makes a form the one that hosts speak of, until the returned function is called. */
export function showForm(store: FormsStore): () => void {
  openForms = [...openForms, store];
  lastForms.delete(keyOf(store));
  lastForms.set(keyOf(store), store);
  return () => leaveForm(store);
}

/** Takes a form off the page. A check of it that is still running then leads nowhere and saves nothing. */
export function leaveForm(store: FormsStore): void {
  openForms = openForms.filter((open) => open !== store);
}

export const isOpen = (store: FormsStore) => openForms.includes(store);

/** The form that a host means: the newest on the page, or else the last to leave it, of the given type. */
export function findForm(formType?: FormType | null): FormsStore {
  const isMeant = (store: FormsStore) => !formType || keyOf(store) === formKeyOf(formType);
  return (
    openForms.findLast(isMeant) ??
    [...lastForms.values()].findLast(isMeant) ??
    createFormsStore(formType ?? 'ach')
  );
}
