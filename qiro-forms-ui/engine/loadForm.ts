import { type FormOrigin, sendForForm } from './requests/formRequests.ts';
import { requestsOf } from './requestsOf.ts';
import { formKeyOf } from './store/formSlices.ts';
import type { FormsStore } from './store/formsStore.ts';

/** Fills a form that is not there yet with what the services have of it. A failure waits for a refresh. */
export function loadForm(store: FormsStore, origin: FormOrigin): void {
  const { form, sessionVariable } = store.getState();
  const key = formKeyOf(sessionVariable.formType);
  const { dataDidInvalidate, isLoading, error } = form[key];
  if (!dataDidInvalidate || isLoading || error !== null) return;

  const { load, read } = requestsOf(sessionVariable.formType);
  sendForForm(store, key, load(origin), (reply) => ({
    data: read(reply, store.getState()),
    dataDidInvalidate: false,
  })).catch(() => {});
}
