import { type FieldsOf, type FieldTree, toFields } from '../engine/field.ts';
import { transferValues } from '../transfers/transferValues.ts';
import { emptyAnswers } from '../w-tax/answers/readWTaxForm.ts';
import type { WTaxAnswers } from '../w-tax/answers/wTaxAnswers.ts';
import { type FormType, isWTaxForm } from './formTypes.ts';

/** The places of the forms in the store: the W-8 and the W-9 are one form there. */
export type FormKey = keyof typeof transferValues | 'wTaxForm';

export const formKeyOf = (type: FormType): FormKey => (isWTaxForm(type) ? 'wTaxForm' : type);

/** What the store holds of one form. */
export interface FormSlice<Data = FieldTree> {
  data: Data;
  /** True until the form has been loaded. */
  dataDidInvalidate: boolean;
  /** A request of the form is under way. */
  isLoading: boolean;
  /** Why its last request failed. */
  error: string | null;
  /** What the services object to and no field on show can say. */
  notices: readonly string[];
}

export type FormSlices = {
  [Key in keyof typeof transferValues]: FormSlice<FieldsOf<(typeof transferValues)[Key]>>;
} & { wTaxForm: FormSlice<WTaxAnswers> };

const emptySlice = <Data>(data: Data): FormSlice<Data> => ({
  data,
  dataDidInvalidate: true,
  isLoading: false,
  error: null,
  notices: [],
});

export const emptyForms: FormSlices = {
  ach: emptySlice(toFields(transferValues.ach)),
  domestic: emptySlice(toFields(transferValues.domestic)),
  electronicShare: emptySlice(toFields(transferValues.electronicShare)),
  international: emptySlice(toFields(transferValues.international)),
  wTaxForm: emptySlice(emptyAnswers),
};
