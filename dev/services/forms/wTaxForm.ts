/*
 * Answers the tax form requests of the instructions service from the participant's forms on file.
 * The check and the save run the same objections, so a form that draws one is refused when it is
 * saved. A form that passes goes through submit, which replaces the earlier form of its kind and
 * returns the new id.
 */
import { bodyMember, bodyText, endpoints, found, Refusal } from '../endpoint.ts';
import { submit } from './formsOnFile.ts';

export const wTaxFormEndpoints = endpoints({
  'GET instructions /wt-instructions/w-tax-form': ({ participant: { forms }, query }) => {
    const { w8, w9 } = forms.submissions;
    const id = Number(query.get('submissionId'));
    // A missing or unreadable id becomes 0 or NaN, both falsy, so the request then gets the W-9
    // or, without one, the W-8.
    const submission = id
      ? found(
          [w8, w9].find((each) => each?.submissionId === id),
          `tax form "${id}"`,
        )
      : (w9 ?? w8);
    if (!submission) return {};
    const { form, submissionId, submissionDate } = submission;
    // The id and date come after the spread so that they win over members of the same name in the
    // form.
    return { ...form, submissionId, submissionDate };
  },
  'POST instructions /wt-instructions/w-tax-form/validation': ({ body }) => checkWTaxForm(body),
  'PUT instructions /wt-instructions/w-tax-form': ({ participant: { forms }, body }) => {
    const [error] = checkWTaxForm(body);
    if (error) throw new Refusal(400, `The form is not valid: ${error.fieldName}`);
    const isW8 = bodyText(body, 'wformType') === 'W8';
    const signature = isW8 ? 'authorizedForeignStatusCertificate' : 'taxpayerNumberCorrect';
    // The W-8 and the W-9 carry their signature in different members, and only a literal true
    // counts.
    if (bodyMember(body, signature) !== true) throw new Refusal(400, 'The form is not signed');
    return submit(forms, isW8 ? 'w8' : 'w9', Object(body));
  },
});

/** What the services check again. */
const MANDATORY: Readonly<Record<string, string>> = {
  birthDate: 'validation.birthdate.mandatory',
  'address.line1': 'validation.common.mandatory',
  'address.city': 'validation.common.mandatory',
  'address.country': 'validation.common.mandatory',
  'mailingAddress.line1': 'validation.common.mandatory',
  'mailingAddress.city': 'validation.common.mandatory',
  'mailingAddress.country': 'validation.common.mandatory',
};

/** The objections to a tax form; none where it can be saved. */
function checkWTaxForm(form: unknown): { fieldName: string; message: string }[] {
  // Walks a dotted path member by member: "address.city" reads address first, then city in it.
  const valueAt = (path: string) => path.split('.').reduce<unknown>(bodyMember, form);
  const errors = Object.entries(MANDATORY)
    .filter(([path]) => !valueAt(path))
    .map(([fieldName, message]) => ({ fieldName, message }));
  // The one number that everybody has seen on a sample card.
  if (valueAt('taxpayerId') === '078051120') {
    errors.push({ fieldName: 'taxpayerId', message: 'validation.ssn.invalid' });
  }
  return errors;
}
