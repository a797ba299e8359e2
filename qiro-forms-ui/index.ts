export { FORM_TYPE, REDUCER, SESSION_VARIABLES } from './engine/codes.ts';
export { FIELD_ID } from './engine/fieldId.ts';
export { getFormData, handleSubmit, saveForm } from './engine/formActions.ts';
export { convertStateToPayload } from './engine/store/convertStateToPayload.ts';
export type { FormsState } from './engine/store/formsStore.ts';
export { WireForm } from './engine/WireForm.tsx';
export type { WireFormProps } from './engine/WireFormContext.ts';
export { prepareElectronicSharePayload } from './submission/prepareElectronicSharePayload.ts';
export { getFormTitle } from './transfers/transferForms.ts';
