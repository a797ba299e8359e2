/*
 * Describes the domestic wire form as data: participant, bank account and further credit, put
 * together mostly from rows that the international form uses too. The credit account and its
 * holder are reset when the form is read without a credit institution, and again when the
 * participant empties that field.
 */
import type { PathOf } from '../engine/field.ts';
import { required } from '../engine/rules/rules.ts';
import { ParticipantDetails } from './ParticipantDetails.tsx';
import {
  bankPhoneRow,
  bankRows,
  beneficiaryRow,
  changedByInstitution,
  contactRows,
  creditSection,
  routingNumberRules,
  withoutLooseCredit,
} from './sharedRows.ts';
import type { TransferFormModel } from './transferFormModel.ts';
import type { transferValues } from './transferValues.ts';

/** Wires of proceeds to a bank in the United States. */
export const domesticWireForm: TransferFormModel<PathOf<typeof transferValues.domestic>> = {
  guide: 'form:header.how.to.fill.form.domestic',
  authorization: 'form:footer.checkbox.authorize.domestic',
  instructions: ['form:header.instructions.domestic', 'form:header.note.fees'],
  // Computed from the data because the credit section grows once an institution is filled in. It
  // gets no rules of this form's own here, so the account and its holder are only checked for
  // being there.
  sections: (data) => [
    {
      name: 'contactInfo',
      label: 'form:section.subtitle.participantInfo',
      introduction: <ParticipantDetails />,
      rows: contactRows(255),
    },
    {
      name: 'bankAccount',
      label: 'form:section.subtitle.yourBankAccountInfo',
      rows: [
        { renderer: 'info', text: 'form:domestic.info.note' },
        ...bankRows,
        { path: 'bankAccount.abaNumber', label: 'form:field.bankRoutingNumber', rules: routingNumberRules },
        bankPhoneRow,
        {
          path: 'bankAccount.accountNumber',
          label: 'form:field.accountNumber',
          maxLength: 255,
          rules: [required('validation.account_number.please_enter')],
        },
        beneficiaryRow,
      ],
    },
    creditSection(data),
  ],
  whenRead: withoutLooseCredit,
  alsoChanged: changedByInstitution,
};
