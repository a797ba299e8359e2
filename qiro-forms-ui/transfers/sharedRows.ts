/*
 * Holds the rows, rules and reactions from which the transfer forms are put together. Most rows
 * are constants, while the contact rows depend on a length and the credit section on the data. In
 * that section the institution governs the other two fields: their rows appear once it is filled
 * in, and their values are reset when it is empty. The same reset serves for reading a form and
 * for a change by the participant.
 */
import { type FieldTree, fieldAt, newField } from '../engine/field.ts';
import type { FieldDescriptor } from '../engine/fields/FieldDescriptor.ts';
import {
  atLeast,
  atMost,
  isEmpty,
  pattern,
  plainText,
  type Rule,
  required,
  whenFilled,
} from '../engine/rules/rules.ts';
import type { FieldChanges } from '../open-form/formsStore.ts';
import type { TransferSection } from './transferFormModel.ts';

/** Fields and rules that several forms for transfers have in common. */

/** The nine digits by which banks in the United States know each other. */
export const routingNumberRules: readonly Rule[] = [
  required('validation.bank_routing_number.mandatory'),
  pattern('NUMERIC', 'validation.bank_routing_number.invalid'),
  atLeast(9, 'validation.bank_routing_number.invalid'),
  atMost(9, 'validation.bank_routing_number.invalid'),
];

/**
 * Exact paths instead of plain strings let the compiler check the rows against the fields of each
 * form that uses them.
 */
type ContactPath = `contactInfo.${'homePhone' | 'workPhone' | 'fax'}`;

/**
 * `maxLength` limits the input and also sets the rule, so the two cannot drift apart. With 30, a
 * fax of 31 digits gets the message for an invalid number. Fax has no `required` and may stay
 * empty, unlike the two phone numbers.
 */
export function contactRows(maxLength: number): readonly FieldDescriptor<ContactPath>[] {
  // Without `as const` the type of "tel" would widen to string and no longer fit the descriptor.
  const phone = { type: 'tel', inputMode: 'tel', maxLength } as const;
  return [
    {
      ...phone,
      path: 'contactInfo.homePhone',
      label: 'form:field.contact.homePhone',
      rules: [
        pattern('PHONE', 'validation.home_phone.invalid'),
        atMost(maxLength, 'validation.home_phone.invalid'),
        required('validation.home_phone.mandatory'),
      ],
    },
    {
      ...phone,
      path: 'contactInfo.workPhone',
      label: 'form:field.contact.workPhone',
      rules: [
        pattern('PHONE', 'validation.work_phone.invalid'),
        atMost(maxLength, 'validation.work_phone.invalid'),
        required('validation.work_phone.mandatory'),
      ],
    },
    {
      ...phone,
      path: 'contactInfo.fax',
      label: 'form:field.contact.fax',
      rules: [pattern('PHONE', 'validation.fax.invalid'), atMost(maxLength, 'validation.fax.invalid')],
    },
  ];
}

/**
 * The nested template stands for four paths: the name of the bank and the three lines under
 * `bankAddress`.
 */
type BankPath = `bankAccount.${'bankName' | `bankAddress.${'line1' | 'line2' | 'line3'}`}`;

/** The name and the address of the bank that receives a wire. */
export const bankRows: readonly FieldDescriptor<BankPath>[] = [
  {
    path: 'bankAccount.bankName',
    label: 'form:field.bankName',
    maxLength: 255,
    rules: [plainText, required('validation.bank_name.mandatory')],
  },
  { path: 'bankAccount.bankAddress.line1', label: 'form:field.line1', maxLength: 255, rules: [plainText] },
  { path: 'bankAccount.bankAddress.line2', label: 'form:field.line2', maxLength: 255, rules: [plainText] },
  { path: 'bankAccount.bankAddress.line3', label: 'form:field.line3', maxLength: 255, rules: [plainText] },
];

/**
 * Kept apart from bankRows because each wire form puts a row of its own between them: the routing
 * number in one, the country in the other.
 */
export const bankPhoneRow: FieldDescriptor<'bankAccount.bankPhone'> = {
  path: 'bankAccount.bankPhone',
  label: 'form:field.bankPhone',
  type: 'tel',
  inputMode: 'tel',
  maxLength: 255,
  rules: [pattern('PHONE', 'validation.bank_phone.invalid'), required('validation.bank_phone.mandatory')],
};

/** The name on the account at the receiving bank. */
export const beneficiaryRow: FieldDescriptor<'bankAccount.beneficiaryName'> = {
  path: 'bankAccount.beneficiaryName',
  label: 'form:field.beneficiaryName',
  maxLength: 70,
  smallMessage: 'validation:max.chars.70',
  rules: [
    atMost(70, 'validation.your_name_mandatory'),
    plainText,
    required('validation.your_name_mandatory'),
  ],
};

/**
 * This field governs the two below. An empty value hides their rows and resets what they hold.
 */
const INSTITUTION = 'creditInstruction.institutionName';
const ACCOUNT = 'creditInstruction.accountNumber';
const BENEFICIARY = 'creditInstruction.beneficiaryName';

/**
 * Where the receiving bank passes a wire on to. The account and its holder are asked for once an institution is
 * named. `accountRules` and `nameRules` are the form's own.
 */
export function creditSection(
  data: FieldTree,
  accountRules: readonly Rule[] = [],
  nameRules: readonly Rule[] = [],
): TransferSection<typeof INSTITUTION | typeof ACCOUNT | typeof BENEFICIARY> {
  // One rule serves both the account and its holder, so they share a message. It stands after the
  // form's own rules, which therefore answer first, as when the credit account equals the bank
  // account.
  const demanded = whenFilled(INSTITUTION, required('validation.further_credit_instruction.mandatory'));
  // Read from the data on each call, so the rows come and go with the institution. While they are
  // absent, changeField finds no rules for the account and its holder.
  const hasInstitution = !isEmpty(fieldAt(data, INSTITUTION).value);
  return {
    name: 'creditInstruction',
    label: 'form:section.subtitle.creditInstructions',
    rows: [
      { renderer: 'info', text: 'form:domestic.info.creditInformation' },
      { path: INSTITUTION, label: 'form:field.institutionName', maxLength: 255 },
      ...(hasInstitution
        ? ([
            { renderer: 'info', text: 'form:domestic.info.detailsFinancialInstitution' },
            {
              path: ACCOUNT,
              htmlId: 'ciAccountNumber',
              label: 'form:field.accountNumberibanNumber',
              maxLength: 255,
              rules: [...accountRules, demanded],
            },
            {
              path: BENEFICIARY,
              htmlId: 'ciBeneficiaryName',
              label: 'form:field.beneficiaryName',
              maxLength: 70,
              smallMessage: 'validation:max.chars.70',
              rules: [...nameRules, demanded],
            },
          ] as const)
        : []),
    ],
  };
}

/** Without an institution, its account and holder are forgotten: the form does not show them. */
export const withoutLooseCredit = (data: FieldTree): FieldChanges =>
  isEmpty(fieldAt(data, INSTITUTION).value) ? { [ACCOUNT]: newField(''), [BENEFICIARY]: newField('') } : {};

/**
 * `data` has to hold the new institution already. Changing one name into another keeps the account
 * and its holder; emptying the field resets both. Changes on other paths give no further changes.
 */
export const changedByInstitution = (path: string, data: FieldTree): FieldChanges =>
  path === INSTITUTION ? withoutLooseCredit(data) : {};
