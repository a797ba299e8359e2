import { ENDPOINTS } from '../engine/requests/endpoints.ts';
import type { FormRequests } from '../engine/requests/formRequests.ts';
import { convertStateToPayload } from '../engine/store/convertStateToPayload.ts';
import type { FormsState } from '../engine/store/formsStore.ts';

const bodyOf = ({ form }: FormsState) => convertStateToPayload(form.wTaxForm.data);

/** How the services are asked about the tax forms. */
export const wTaxRequests: FormRequests = {
  load: ({ submissionId }) => ({
    url: ENDPOINTS.W_TAX_FORM + (submissionId ? `?submissionId=${submissionId}` : ''),
  }),
  check: (state) => ({ url: ENDPOINTS.VALIDATION_W_TAX_FORM, method: 'POST', data: bodyOf(state) }),
  save: (state) => ({ url: ENDPOINTS.W_TAX_FORM, method: 'PUT', data: bodyOf(state) }),
};
