/*
 * Describes the requests that load, check and save a tax form, and turns a loaded reply into
 * answers. Checking and saving share bodyOf, so both send the answers in the same shape.
 */
import type { FormsState } from '../open-form/formsStore.ts';
import { ENDPOINTS } from '../open-form/requests/endpoints.ts';
import { resources } from '../open-form/requests/resources.ts';
import type { FormRequests } from '../open-form/requests/sendForForm.ts';
import { readWTaxForm } from './answers/readWTaxForm.ts';
import { toWTaxBody } from './answers/toWTaxBody.ts';

const bodyOf = (state: FormsState) =>
  toWTaxBody(state.form.wTaxForm.data, resources.select(state, 'participantDetail').data.fullName);

/** How the services are asked about the tax forms. */
export const wTaxRequests: FormRequests = {
  // A submissionId of 12 appends '?submissionId=12'; without one the plain endpoint is asked.
  load: ({ submissionId }) => ({
    url: ENDPOINTS.W_TAX_FORM + (submissionId ? `?submissionId=${submissionId}` : ''),
  }),
  // Any session type other than 'W8' is read as a W-9.
  read: (reply, { sessionVariable }) => readWTaxForm(reply, sessionVariable.formType === 'W8' ? 'W8' : 'W9'),
  check: (state) => ({ url: ENDPOINTS.VALIDATION_W_TAX_FORM, method: 'POST', data: bodyOf(state) }),
  save: (state) => ({ url: ENDPOINTS.W_TAX_FORM, method: 'PUT', data: bodyOf(state) }),
};
