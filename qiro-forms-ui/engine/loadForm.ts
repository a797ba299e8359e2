import { type FormOrigin, sendForForm } from './requests/formRequests.ts';
import { requestsOf } from './requestsOf.ts';
import type { FieldTree } from './store/field.ts';
import { formKeyOf } from './store/formSlices.ts';
import type { FormsStore } from './store/formsStore.ts';
import { withReply } from './store/withReply.ts';

/** Fills a form that is not there yet with what the services have of it. A failure waits for a refresh. */
export function loadForm(store: FormsStore, origin: FormOrigin): void {
  const { form, sessionVariable } = store.getState();
  const key = formKeyOf(sessionVariable.formType);
  const { dataDidInvalidate, isLoading, error } = form[key];
  if (!dataDidInvalidate || isLoading || error !== null) return;

  const { load, complete = (data) => data } = requestsOf(sessionVariable.formType);
  sendForForm(store, key, load(origin), (reply) => ({
    data: complete(withReply<FieldTree>(store.getState().form[key].data, reply)),
    dataDidInvalidate: false,
  })).catch(() => {});
}
