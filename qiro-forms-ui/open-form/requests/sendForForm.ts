import { type ClientRequest, isRecord } from '@zek/responsive-common-ui/host';
import { type Row, readText } from '@zek/responsive-common-ui/resources';
import type { FieldTree } from '../../engine/field.ts';
import type { FormKey, FormSlice } from '../formSlices.ts';
import { type FormsState, type FormsStore, updateForm } from '../formsStore.ts';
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
  read: (stored: Row, state: FormsState) => FieldTree;
  check: (state: FormsState) => ClientRequest;
  save: (state: FormsState, target: FormTarget) => ClientRequest;
}

/** An objection of the services to a form. */
export interface ServerFieldError {
  /** Section and field, such as "contactInfo.phone". */
  fieldName: string;
  /** A key of the validation texts, or a plain sentence. */
  message: string;
  /** What the text of the message has to fill in, as `labelParameter1` and `labelParameter2`. */
  attributes: Row;
}

/** What the services object to; an empty list accepts the form. An entry of an unknown shape objects, too. */
export function readObjections(reply: unknown): ServerFieldError[] {
  if (!Array.isArray(reply)) throw new TypeError('The reply is no list of objections');
  return reply.map((objection: unknown) => {
    const { fieldName, message, attributes }: Partial<ServerFieldError> = isRecord(objection)
      ? objection
      : { message: readText(objection) };
    return {
      fieldName: readText(fieldName),
      message: readText(message) || 'validation.error',
      attributes: isRecord(attributes) ? attributes : {},
    };
  });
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
    const { data } = await formsRequest(request);
    const reply = read(data);
    dispatch(updateForm(form, { isLoading: false, ...toUpdate(reply) }));
    return reply;
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    dispatch(updateForm(form, { isLoading: false, error: reason }));
    throw error;
  }
}
