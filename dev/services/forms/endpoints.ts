/*
 * Serves the forms of a participant: the menu, saved forms, checks, saving and the document of a
 * submission. A form on its way in passes `checkForm` first and is then kept as a standing
 * submission, under its order, or both. `recordOf` maps the names in addresses to those of the
 * records, and has to be applied alike when saving and reading.
 */
import { bodyText, endpoints, Refusal } from '../endpoint.ts';
import { agreementFile } from '../holdings/agreementFile.ts';
import { checkForm } from './checkForm.ts';
import { countryCurrencyGroups } from './countryCurrencyGroups.ts';
import { type FormName, nextId, submit } from './formsOnFile.ts';

/** The forms in the menu, each with the name of its record. */
const MENU = {
  w8_form: 'w8',
  w9_form: 'w9',
  ach_transfer_form: 'ach-transfer',
  us_bank_wire_form: 'wire-domestic',
  non_us_bank_wire_form: 'wire-international',
  elec_share_transfer_form: 'shares',
} as const satisfies Record<string, FormName>;

/** Shares are checked and saved under one name for each destination, and read under one for both. */
const recordOf = (name: string) => name.replace(/^shares-.*/, 'shares') as FormName;

/**
 * A menu entry that was never submitted still appears, with an empty date and the id "0".
 */
export const formsEndpoints = endpoints({
  'GET instructions /wt-instructions/wt-participant-detail': ({ participant: { profile, forms } }) => ({
    fullName: profile.fullName,
    KOLFinancialSvcsAcct: forms.accountNumber,
    participantId: forms.participantId,
    accountNumber: forms.accountNumber,
    fdicEnrolled: forms.fdicEnrolled,
    address: forms.address,
  }),
  'GET instructions /wt-instructions/participant-forms': ({ participant: { forms } }) =>
    Object.entries(MENU).map(([key, name]) => ({
      key,
      submissionDate: forms.submissions[name]?.submissionDate ?? '',
      submissionId: String(forms.submissions[name]?.submissionId ?? 0),
      formEnabled: true,
    })),

  'GET instructions /wt-instructions/:name/latest': ({ participant: { forms }, path }) => {
    const { form, submissionDate } = forms.submissions[recordOf(path('name'))] ?? {};
    // A form that was never saved gives an empty object rather than an error, and the date is left
    // out instead of being sent as undefined.
    return { ...form, ...(submissionDate && { submissionDate }) };
  },
  'GET instructions /wt-instructions/:name/:orderId': ({ participant: { forms }, path }) =>
    forms.byOrder[`${path('orderId')}/${recordOf(path('name'))}`] ?? {},
  'POST instructions /wt-instructions/:name/validation': ({ path, body }) => checkForm(path('name'), body),
  'PUT instructions /wt-instructions/:name': ({ participant: { forms }, path, query, body }) => {
    // Checked under the full name, because "shares-domestic" and "shares-international" have
    // different mandatory fields; only the record's name is shortened to "shares".
    refuseUnchecked(path('name'), body);
    // Without the standing flag the form isn't stored; the caller just gets what `nextId` returns.
    if (query.get('save-as-standing') !== 'true') return nextId(forms);
    return submit(forms, recordOf(path('name')), Object(body));
  },
  'PUT instructions /wt-instructions/:name/:orderId/:isStanding': ({
    participant: { forms },
    path,
    body,
  }) => {
    refuseUnchecked(path('name'), body);
    const name = recordOf(path('name'));
    // Kept under order and record, such as "17/shares", the key that the GET above puts together.
    // This happens for each valid form; a standing one is submitted in addition.
    forms.byOrder[`${path('orderId')}/${name}`] = Object(body);
    return path('isStanding') === 'true' ? submit(forms, name, Object(body)) : nextId(forms);
  },

  'GET platform-services /platform-services/country-currency-groups/WIRE': () => countryCurrencyGroups,
  'POST document /documents/download/single': ({ participant: { forms }, body }) => {
    const id = bodyText(body, 'submissionId');
    // Compared as text, since `bodyText` turns a number in the body into text too.
    const submission = Object.values(forms.submissions).find(
      ({ submissionId }) => String(submissionId) === id,
    );
    // An unknown submission and one without a document get the same 404.
    if (!submission?.hasDocument) throw new Refusal(404, `There is no document of the form "${id}"`);
    return agreementFile(`Submission ${id}`, 'Submitted form');
  },
});

function refuseUnchecked(name: string, form: unknown): void {
  // Only the first objection is named; the validation endpoint returns the whole list.
  const [error] = checkForm(name, form);
  if (error) throw new Refusal(400, `The form is not valid: ${error.fieldName}`);
}
