import { transferValues } from '../../transfers/transferValues.ts';
import { wTaxValues } from '../../w-tax/wTaxValues.ts';
import { type FormType, isWTaxForm } from '../codes.ts';
import { type FieldsOf, type FieldTree, toFields } from './field.ts';

const emptyValues = { ...transferValues, wTaxForm: wTaxValues };

/** The places of the forms in the store: the W-8 and the W-9 are one form there. */
export type FormKey = keyof typeof emptyValues;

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

export type FormSlices = { [Key in FormKey]: FormSlice<FieldsOf<(typeof emptyValues)[Key]>> };

const emptySlice = <Values extends object>(values: Values): FormSlice<FieldsOf<Values>> => ({
  data: toFields(values),
  dataDidInvalidate: true,
  isLoading: false,
  error: null,
  notices: [],
});

export const emptyForms: FormSlices = {
  ach: emptySlice(emptyValues.ach),
  domestic: emptySlice(emptyValues.domestic),
  electronicShare: emptySlice(emptyValues.electronicShare),
  international: emptySlice(emptyValues.international),
  wTaxForm: emptySlice(emptyValues.wTaxForm),
};
