/*
 * Builds the requests that load, check and save a transfer form, without sending them. Checking
 * and saving share `toBody`, so the services check the same payload that is saved as long as the
 * state does not change in between.
 */
import { convertStateToPayload } from '../engine/convertStateToPayload.ts';
import { type FieldTree, withFields } from '../engine/field.ts';
import { withReply } from '../engine/withReply.ts';
import { FORMS } from '../open-form/forms.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { ENDPOINTS, type InstructionName } from '../open-form/requests/endpoints.ts';
import type { FormRequests } from '../open-form/requests/sendForForm.ts';
import { prepareElectronicSharePayload } from '../submission/prepareElectronicSharePayload.ts';
import { transferForms } from './transferForms.ts';

/** How the services are asked about the instructions for transfers. */
export const transferRequests = (type: TransferFormType): FormRequests => ({
  // With an order, its own instruction is loaded, otherwise the latest one.
  load: ({ orderId, isTaxElection }) => ({
    url: orderId
      ? ENDPOINTS.BY_ORDER(FORMS[type].service, orderId, Boolean(isTaxElection))
      : ENDPOINTS.LATEST(FORMS[type].service),
  }),
  // `whenRead` gets the fields with the reply already in them, and its changes are applied last.
  read(reply, { form }) {
    const data = withReply<FieldTree>(form[type].data, reply);
    return withFields(data, transferForms[type].whenRead?.(data) ?? {});
  },
  check(state) {
    const { name, data } = toBody(type, state);
    return { url: ENDPOINTS.VALIDATION(name), method: 'POST', data };
  },
  // The tax election counts only for an ACH form saved by order.
  save(state, { orderId, isStanding, isTaxElection }) {
    const { name, data } = toBody(type, state);
    return {
      url: orderId
        ? ENDPOINTS.SAVE_BY_ORDER(name, orderId, isStanding, isTaxElection && type === 'ach')
        : ENDPOINTS.SAVE(name, isStanding),
      method: 'PUT',
      data,
    };
  },
});

/** What the services get of a form, and under which name. */
function toBody(type: TransferFormType, { form }: FormsState): { name: InstructionName; data: unknown } {
  const payload = convertStateToPayload(form[type].data);
  if (type !== 'electronicShare') return { name: FORMS[type].service, data: payload };
  // Only "domestic" picks the domestic service. Any other answer, null included, gets the
  // international one.
  const name = payload.finalDestination === 'domestic' ? 'shares-domestic' : 'shares-international';
  return { name, data: prepareElectronicSharePayload(payload) };
}
