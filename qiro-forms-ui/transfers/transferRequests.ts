import type { TransferFormType } from '../engine/codes.ts';
import { ENDPOINTS, type InstructionName } from '../engine/requests/endpoints.ts';
import type { FormRequests } from '../engine/requests/formRequests.ts';
import { convertStateToPayload } from '../engine/store/convertStateToPayload.ts';
import { type FieldTree, newField } from '../engine/store/field.ts';
import type { FormsState } from '../engine/store/formsStore.ts';
import { withReply } from '../engine/store/withReply.ts';
import { prepareElectronicSharePayload } from '../submission/prepareElectronicSharePayload.ts';
import { readDestination } from './electronicShareForm.tsx';

const NAMES = {
  ach: 'ach-transfer',
  domestic: 'wire-domestic',
  international: 'wire-international',
  electronicShare: 'shares',
} as const satisfies Record<TransferFormType, InstructionName>;

/** How the services are asked about the instructions for transfers. */
export const transferRequests = (type: TransferFormType): FormRequests => ({
  load: ({ orderId, isTaxElection }) => ({
    url: orderId
      ? ENDPOINTS.BY_ORDER(NAMES[type], orderId, Boolean(isTaxElection))
      : ENDPOINTS.LATEST(NAMES[type]),
  }),
  read(reply, { form }) {
    const data = withReply<FieldTree>(form[type].data, reply);
    return type === 'electronicShare' ? { ...data, finalDestination: newField(readDestination(data)) } : data;
  },
  check(state) {
    const { name, data } = toBody(type, state);
    return { url: ENDPOINTS.VALIDATION(name), method: 'POST', data };
  },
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
  if (type !== 'electronicShare') return { name: NAMES[type], data: payload };
  const name = payload.finalDestination === 'domestic' ? 'shares-domestic' : 'shares-international';
  return { name, data: prepareElectronicSharePayload(payload) };
}
