/*
 * Picks the requests for a form type: the tax forms share one set, and transfers get theirs by
 * type.
 */
import { transferRequests } from '../transfers/transferRequests.ts';
import { wTaxRequests } from '../w-tax/wTaxRequests.ts';
import { type FormType, isWTaxForm } from './codes.ts';
import type { FormRequests } from './requests/formRequests.ts';

export const requestsOf = (type: FormType): FormRequests =>
  isWTaxForm(type) ? wTaxRequests : transferRequests(type);
