/*
 * Describes the ACH form as a model: two sections of fields with their rules, plus functions that
 * adjust stored values. Phone and e-mail depend on each other, which takes two parts working
 * together: the rules require each one when the other is empty, and alsoChanged removes the error
 * left on an empty partner. whenRead brings the account type into the form of the radio answers'
 * ids.
 */
import { fieldAt, newField, type PathOf, textOf, withError } from '../engine/field.ts';
import { email, isEmpty, pattern, required, shortLocalPart, whenEmpty } from '../engine/rules/rules.ts';
import { AchNotice } from './AchNotice.tsx';
import { CheckReference } from './CheckReference.tsx';
import { ParticipantDetails } from './ParticipantDetails.tsx';
import { routingNumberRules } from './sharedRows.ts';
import type { TransferFormModel } from './transferFormModel.ts';
import type { transferValues } from './transferValues.ts';

/**
 * These paths serve as row paths, as rule arguments and as keys in the functions below, so all of
 * them must name the same field.
 */
const PHONE = 'contactInfo.phone';
const EMAIL = 'contactInfo.email';
const ACCOUNT_TYPE = 'checkInformation.accountType';

/** Electronic transfers of proceeds to a bank account, through the Automated Clearing House. */
export const achForm: TransferFormModel<PathOf<typeof transferValues.ach>> = {
  guide: 'form:header.how.to.fill.form.ach',
  authorization: 'form:footer.checkbox.authorize.ach',
  // Takes no account of the data, so the sections are the same for every participant. With phone
  // and e-mail both empty, each reports validation.email_or_phone.mandatory; with a phone number
  // filled in, the e-mail may stay empty, but one that is entered is still checked for its format.
  sections: () => [
    {
      name: 'contactInfo',
      label: 'form:section.subtitle.participantInfo',
      introduction: <ParticipantDetails />,
      rows: [
        {
          path: PHONE,
          label: 'form:field.contact.phone',
          type: 'tel',
          inputMode: 'tel',
          maxLength: 255,
          rules: [
            pattern('PHONE', 'validation.phone.only_numeric'),
            whenEmpty(EMAIL, required('validation.email_or_phone.mandatory')),
          ],
        },
        {
          path: EMAIL,
          label: 'form:field.contact.email',
          type: 'email',
          maxLength: 255,
          rules: [
            email('validation.email.invalid'),
            shortLocalPart,
            whenEmpty(PHONE, required('validation.email_or_phone.mandatory')),
          ],
        },
        {
          path: 'contactInfo.fax',
          label: 'form:field.contact.fax',
          inputMode: 'tel',
          maxLength: 255,
          rules: [pattern('PHONE', 'validation.fax.only_numeric')],
        },
      ],
    },
    {
      name: 'checkInformation',
      label: 'form:section.subtitle.bankAndCheckingAccountInfo',
      introduction: <CheckReference />,
      rows: [
        {
          path: 'checkInformation.bankRoutingNumber',
          label: 'form:field.bankRoutingNumber_ACH',
          smallMessage: 'form:ach.aba.number.small.message',
          rules: routingNumberRules,
        },
        {
          path: 'checkInformation.accountNumber',
          label: 'form:field.accountNumber',
          maxLength: 17,
          rules: [
            pattern('ALPHA_NUMERIC', 'validation.account_number.only_alpha_numeric'),
            required('validation.account_number.mandatory'),
          ],
        },
        {
          path: 'checkInformation.checkNumber',
          label: 'form:field.checkNumber',
          maxLength: 255,
          rules: [pattern('CHECK_NUMBER', 'validation.check_number.only_numeric')],
        },
        {
          path: ACCOUNT_TYPE,
          label: 'form:field.accountType',
          renderer: 'radioGroup',
          answers: [
            { id: 'CHECKING', label: 'form:field.accountType.checking' },
            { id: 'SAVING', label: 'form:field.accountType.savings' },
          ],
          rules: [required('validation.account_type.mandatory')],
        },
      ],
    },
  ],
  // Some are on file as the button reads, or in small letters.
  whenRead(data) {
    // Upper case comes first so that one comparison covers every spelling: 'Savings' and 'savings'
    // both become 'SAVINGS', which turns into the answer id 'SAVING'. 'checking' becomes
    // 'CHECKING', already an id. Other text passes on in upper case.
    const type = textOf(fieldAt(data, ACCOUNT_TYPE).value).toUpperCase();
    return { [ACCOUNT_TYPE]: newField(type === 'SAVINGS' ? 'SAVING' : type) };
  },
  // Only one of the two is required: once one is filled in, the empty one is no error.
  alsoChanged(path, data) {
    // Looks up the partner of the changed field: phone gives e-mail and e-mail gives phone. Any
    // other path gives undefined, and nothing more changes.
    const other = { [PHONE]: EMAIL, [EMAIL]: PHONE }[path];
    if (!other) return {};
    const field = fieldAt(data, other);
    // A filled partner is left alone, since its error may concern its own format. For example, a
    // change to the phone while the e-mail is empty returns the e-mail field with its error set to
    // ''.
    return isEmpty(field.value) ? { [other]: withError(field, '') } : {};
  },
  // A function, so the element is made only when called; TransferForm does so outside preview.
  notice: () => <AchNotice />,
};
