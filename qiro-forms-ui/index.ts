export { convertStateToPayload } from './engine/convertStateToPayload.ts';
export { REDUCER, SESSION_VARIABLES } from './open-form/codes.ts';
export { FIELD_ID } from './open-form/fieldId.ts';
export type { FormsState } from './open-form/formsStore.ts';
export { FORM_TYPE } from './open-form/formTypes.ts';
export { prepareElectronicSharePayload } from './submission/prepareElectronicSharePayload.ts';
export { getFormTitle } from './transfers/transferForms.ts';
export { getFormData, handleSubmit, saveForm } from './wire-form/formActions.ts';
export { WireForm, type WireFormProps } from './wire-form/WireForm.tsx';
