/*
 * Picks the requests that load and save a form: one set shared by the tax forms, another made for
 * each transfer type.
 */
import { type FormType, isWTaxForm } from '../open-form/formTypes.ts';
import type { FormRequests } from '../open-form/requests/sendForForm.ts';
import { transferRequests } from '../transfers/transferRequests.ts';
import { wTaxRequests } from '../w-tax/wTaxRequests.ts';

export const requestsOf = (type: FormType): FormRequests =>
  isWTaxForm(type) ? wTaxRequests : transferRequests(type);
