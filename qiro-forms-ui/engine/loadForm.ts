import { type FormOrigin, sendForForm } from './requests/formRequests.ts';
import { requestsOf } from './requestsOf.ts';
import { formKeyOf } from './store/formSlices.ts';
import type { FormsStore } from './store/formsStore.ts';
import { withReply } from './store/withReply.ts';

/** Fills a form with what the services have of it. A failure stays in the store, for the error panel. */
export async function loadForm(store: FormsStore, origin: FormOrigin): Promise<void> {
  const { formType } = store.getState().sessionVariable;
  const key = formKeyOf(formType);
  if (store.getState().form[key].isLoading) return;
  const fill = (reply: unknown) => ({
    data: withReply(store.getState().form[key].data, reply),
    dataDidInvalidate: false,
  });
  await sendForForm(store, key, requestsOf(formType).load(origin), fill).catch(() => {});
}
