import type { ClientRequest } from '@zek/responsive-common-ui/host';
import type { Row } from '@zek/responsive-common-ui/resources';
import type { FieldTree } from '../../engine/field.ts';
import type { FormKey, FormSlice } from '../formSlices.ts';
import { type FormsState, type FormsStore, updateForm } from '../formsStore.ts';
import { sendRequest } from './client.ts';

/** Which record of a form is loaded: that of an order, that of a submission, or the latest. */
export interface FormOrigin {
  orderId?: string | null;
  isTaxElection?: boolean | null;
  submissionId?: number | null;
}

/** Where a form is saved: for an order or without one, and whether as the participant's standing instruction. */
export interface FormTarget {
  /** Empty where the form belongs to no order. */
  orderId: string;
  isTaxElection: boolean;
  isStanding: boolean;
}

/** How the services are asked about one form. */
export interface FormRequests {
  load: (origin: FormOrigin) => ClientRequest;
  /** The data of the form with what was loaded. */
  read: (stored: Row, state: FormsState) => FieldTree;
  check: (state: FormsState) => ClientRequest;
  save: (state: FormsState, target: FormTarget) => ClientRequest;
}

/**
 * Sends a request of a form and keeps in the store how it stands, with what `toUpdate` makes of the reply. It fails
 * where the request does, or `read` cannot make sense of its reply; the form then shows the error panel.
 */
export async function sendForForm<Reply>(
  { dispatch }: FormsStore,
  form: FormKey,
  request: ClientRequest,
  read: (reply: unknown) => Reply,
  toUpdate: (reply: Reply) => Partial<FormSlice> = () => ({}),
): Promise<Reply> {
  dispatch(updateForm(form, { isLoading: true, error: null, notices: [] }));
  try {
    const { data } = await sendRequest(request);
    const reply = read(data);
    dispatch(updateForm(form, { isLoading: false, ...toUpdate(reply) }));
    return reply;
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    dispatch(updateForm(form, { isLoading: false, error: reason }));
    throw error;
  }
}
