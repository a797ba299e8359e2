import { type Row, readCode, readId, readText } from '@zek/responsive-common-ui/resources';
import { FORMS } from '../open-form/forms.ts';
import { FORM_TYPES, type FormType, isWTaxForm } from '../open-form/formTypes.ts';

/** One entry of the services' list. */
export interface ParticipantFormEntry {
  key: string;
  submissionDate: string;
  /** Empty or "0" where the form was never submitted. */
  submissionId: string | number;
  formEnabled: boolean;
}

export const readEntry = (row: Row): ParticipantFormEntry => ({
  key: readCode(row.key),
  submissionDate: readText(row.submissionDate),
  submissionId: readId(row.submissionId),
  formEnabled: Boolean(row.formEnabled),
});

/** The settings that offer forms; each group also comes with the setting for all of them. */
export interface MenuSettings {
  hasAllForms: boolean;
  hasWForms: boolean;
  hasTransferForms: boolean;
}

/** The keys of the forms that a participant is offered, with the forms that they open. */
export function offeredForms(settings: MenuSettings): ReadonlyMap<string, FormType> {
  const { hasAllForms, hasWForms, hasTransferForms } = settings;
  const offered = FORM_TYPES.filter(
    (formType) => hasAllForms || (isWTaxForm(formType) ? hasWForms : hasTransferForms),
  );
  return new Map(offered.flatMap((formType) => FORMS[formType].menuKeys.map((key) => [key, formType])));
}

export const wasSubmitted = ({ submissionId }: ParticipantFormEntry) =>
  !['', '0'].includes(readCode(submissionId));

/** The submission as the forms ask for it; 0 where there is none. */
export const submissionNumber = ({ submissionId }: ParticipantFormEntry) =>
  Number.parseInt(String(submissionId), 10) || 0;
