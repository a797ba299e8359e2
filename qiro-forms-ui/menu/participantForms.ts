import { type Row, readId, readText } from '@zek/responsive-common-ui/resources';
import type { FormType } from '../engine/codes.ts';

/** What can be on file of a participant, by the services' keys, with the form that opens it. */
const W_FORMS = { w8_form: 'W8', w9_form: 'W9' } as const;
const TRANSFER_FORMS = {
  ach_transfer_form: 'ach',
  us_bank_wire_form: 'domestic',
  non_us_bank_wire_form: 'international',
  elec_share_transfer_form: 'electronicShare',
  est_non_us_form: 'electronicShare',
} as const;

/** One entry of the services' list. */
export interface ParticipantFormEntry {
  key: string;
  submissionDate: string;
  /** Empty or "0" where the form was never submitted. */
  submissionId: string | number;
  formEnabled: boolean;
}

export const readEntry = (row: Row): ParticipantFormEntry => ({
  key: readText(row.key),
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
  return new Map<string, FormType>([
    ...(hasAllForms || hasWForms ? Object.entries(W_FORMS) : []),
    ...(hasAllForms || hasTransferForms ? Object.entries(TRANSFER_FORMS) : []),
  ]);
}

export const wasSubmitted = ({ submissionId }: ParticipantFormEntry) =>
  Boolean(submissionId) && submissionId !== '0';

/** The submission as the forms ask for it; 0 where there is none. */
export const submissionNumber = ({ submissionId }: ParticipantFormEntry) =>
  Number.parseInt(String(submissionId), 10) || 0;
