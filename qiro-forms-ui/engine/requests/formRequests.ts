import type { ClientRequest } from '@zek/responsive-common-ui/host';
import type { FieldTree } from '../store/field.ts';
import type { FormKey, FormSlice } from '../store/formSlices.ts';
import { type FormsState, type FormsStore, updateForm } from '../store/formsStore.ts';
import { formsRequest } from './formsRequest.ts';

/** Which record of a form is loaded: that of an order, that of a submission, or the latest. */
export interface FormOrigin {
  orderId?: string | null;
  isTaxElection?: boolean | null;
  submissionId?: number | null;
}

/** Where a form is saved: for one order, or as the participant's standing instruction. */
export interface FormTarget {
  orderId: string;
  isTaxElection: boolean;
  isStanding: boolean;
}

/** How the services are asked about one form. */
export interface FormRequests {
  load: (origin: FormOrigin) => ClientRequest;
  /** The data of the form with what was loaded. */
  read: (reply: unknown, state: FormsState) => FieldTree;
  check: (state: FormsState) => ClientRequest;
  save: (state: FormsState, target: FormTarget) => ClientRequest;
}

/** An objection of the services to a form. */
export interface ServerFieldError {
  /** Section and field, such as "contactInfo.phone". */
  fieldName: string;
  /** A key of the validation texts, or a plain sentence. */
  message: string;
  attributes?: { labelParameter1?: string | number | null; labelParameter2?: string | number | null } | null;
}

/**
 * Sends a request of a form and keeps in the store how it stands, with what `read` makes of the reply. It fails
 * as the request does; the form then shows the error panel.
 */
export async function sendForForm(
  { dispatch }: FormsStore,
  form: FormKey,
  request: ClientRequest,
  read: (reply: unknown) => Partial<FormSlice>,
): Promise<unknown> {
  dispatch(updateForm(form, { isLoading: true, error: null, notices: [] }));
  try {
    const { data } = await formsRequest(request);
    dispatch(updateForm(form, { isLoading: false, ...read(data) }));
    return data;
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    dispatch(updateForm(form, { isLoading: false, error: reason }));
    throw error;
  }
}
