import { readRecordIfAny } from '@zek/responsive-common-ui/resources';
import { formKeyOf } from '../open-form/formSlices.ts';
import type { FormsStore } from '../open-form/formsStore.ts';
import { type FormOrigin, sendForForm } from '../open-form/requests/sendForForm.ts';
import { requestsOf } from './requestsOf.ts';

/** Fills a form that is not there yet with what the services have of it. A failure waits for a refresh. */
export function loadForm(store: FormsStore, origin: FormOrigin): void {
  const { form, sessionVariable } = store.getState();
  const key = formKeyOf(sessionVariable.formType);
  const { dataDidInvalidate, isLoading, error } = form[key];
  if (!dataDidInvalidate || isLoading || error !== null) return;

  const { load, read } = requestsOf(sessionVariable.formType);
  sendForForm(store, key, load(origin), readRecordIfAny, (stored) => ({
    data: read(stored, store.getState()),
    dataDidInvalidate: false,
  })).catch(() => {});
}
