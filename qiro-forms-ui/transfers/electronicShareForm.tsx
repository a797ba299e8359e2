/*
 * Describes the form for share transfers, whose sections depend on the answer to one question. The
 * answer picks the domestic or the international list of sections, and without an answer neither
 * is shown. For a stored instruction the answer is worked out from the country fields when the
 * form is read. Both lists share some paths, so what was entered there stays when the answer
 * changes, while the error of the institution is taken away.
 */
import { type FieldTree, fieldAt, newField, type PathOf, withError } from '../engine/field.ts';
import type { FieldDescriptor } from '../engine/fields/FieldDescriptor.ts';
import {
  atLeast,
  atMost,
  email,
  isEmpty,
  pattern,
  type Rule,
  required,
  shortLocalPart,
} from '../engine/rules/rules.ts';
import type { FieldChanges } from '../open-form/formsStore.ts';
import type { ValidationKey } from '../texts/index.ts';
import { countryOptions } from './countryOptions.ts';
import { ParticipantDetails } from './ParticipantDetails.tsx';
import { contactRows } from './sharedRows.ts';
import type { TransferFormModel, TransferSection } from './transferFormModel.ts';
import type { transferValues } from './transferValues.ts';

type Path = PathOf<typeof transferValues.electronicShare>;
type Row = FieldDescriptor<Path>;

/**
 * This path holds the answer that sectionsFor turns into sections. It has to be the same in the
 * question's row, in whenRead and in alsoChanged.
 */
const DESTINATION = 'finalDestination';
/**
 * Both destinations have a row for this path, with different labels and different messages for an
 * empty value.
 */
const INSTITUTION = 'destination.financialInstitutionName';

/**
 * A text of 30 characters passes and one of 31 fails, in step with the `maxLength` of the rows
 * that use this rule.
 */
const short = atMost(30, 'validation.common.length_between_1_and_30');
/**
 * The two rules cannot fail together, since a value is either too long or empty. Other rules can
 * be put before them, as the advisor's email address does to have its format judged first.
 */
const shortText = (message: ValidationKey): readonly Rule[] => [short, required(message)];
/**
 * A malformed number and one that is too long get the same message, and an empty one gets its own.
 * The advisor's fax does not use this list because it may stay empty.
 */
const phoneRules = [
  pattern('PHONE', 'validation.home_phone.invalid'),
  atMost(30, 'validation.home_phone.invalid'),
  required('validation.home_phone.mandatory'),
];

/**
 * The two length rules together ask for exactly four digits. The numeric rule stands before them,
 * so "abcd" is told that it is not a number, while "014" passes it and fails on its length.
 * `satisfies` checks the row and still keeps the exact path in its type.
 */
const dtcRow = <Place extends Path>(path: Place) =>
  ({
    path,
    label: 'form:field.dtcNumber',
    maxLength: 30,
    smallMessage: 'form:enter.four.digits.dtc',
    rules: [
      required('validation.dtc_number.mandatory'),
      pattern('NUMERIC', 'validation.dtc_number.invalid_numeric'),
      atLeast(4, 'validation.dtc_number.invalid'),
      atMost(4, 'validation.dtc_number.invalid'),
    ],
  }) satisfies Row;

/**
 * Both destinations show this row on the same path, so a name entered under one is still there
 * under the other.
 */
const advisorNameRow: Row = {
  path: 'advisor.name',
  label: 'form:field.name_of_fin_adv',
  maxLength: 30,
  rules: shortText('validation.financial_advisor_name.mandatory'),
};

const ownNameRow: Row = {
  path: 'destination.yourName',
  label: 'form:field.yourName',
  maxLength: 50,
  smallMessage: 'validation:max.chars.50',
  rules: [required('validation.your_name_mandatory')],
};

/** Delivery of shares to an institution in the United States. */
const domesticSections: readonly TransferSection<Path>[] = [
  {
    name: 'clearingFirm',
    label: 'form:section.subtitle.financialInstitutionInfo',
    rows: [
      { renderer: 'info', text: 'form:electronic.info.request.domestic' },
      {
        path: INSTITUTION,
        label: 'form:field.financialInstitutionName',
        maxLength: 30,
        rules: shortText('validation.domestic_financial_institution_name.mandatory'),
      },
      dtcRow('destination.dtcNumber'),
      {
        path: 'destination.countryName',
        label: 'form:field.countryName',
        maxLength: 30,
        rules: shortText('validation.country_name_domestic.mandatory'),
      },
      advisorNameRow,
      {
        path: 'destination.financialInstitutionPhone',
        label: 'form:field.financialInstitutionPhone',
        type: 'tel',
        inputMode: 'tel',
        maxLength: 30,
        rules: phoneRules,
      },
      ownNameRow,
      {
        path: 'destination.accountNumber',
        label: 'form:field.accountNumber',
        maxLength: 30,
        rules: [required('validation.fd_account_number.mandatory')],
      },
    ],
  },
];

/** Delivery abroad, by way of a clearing firm. */
const internationalSections: readonly TransferSection<Path>[] = [
  {
    name: 'clearingFirm',
    label: 'form:section.subtitle.financialInstitutionInfo',
    note: 'form:electronic.info.international.intermediaryClearingFirm',
    rows: [
      { renderer: 'info', text: 'form:electronic.info.request.international' },
      {
        path: 'clearingFirm.intermediaryClearingFirmName',
        label: 'form:field.intermediaryClearingFirmName',
        maxLength: 30,
        rules: shortText('validation.clearing_firm_name.mandatory'),
      },
      dtcRow('clearingFirm.dtcNumber'),
      {
        path: 'clearingFirm.clearingFirmNameForFinInst',
        label: 'form:field.clearingFirmNameForFinInst',
        maxLength: 30,
        smallMessage: 'form:electronic.info.infoIntermediaryClearingFirm',
        rules: shortText('validation.claring_firm_financial_institution_name.mandatory'),
      },
      {
        path: 'clearingFirm.accountNumber',
        label: 'form:field.yourFinInstitutionsAccountNumber',
        maxLength: 30,
        smallMessage: 'form:electronic.info.infoIntermediaryClearingFirm',
        rules: shortText('validation.your_fin_inst_account_number.mandatory'),
      },
    ],
  },
  {
    name: 'destination',
    label: 'form:section.subtitle.finalDestinationInfo',
    note: 'form:electronic.info.applicableNotice',
    rows: [
      {
        path: INSTITUTION,
        label: 'form:field.fd_name_of_fin_inst',
        maxLength: 30,
        rules: shortText('validation.financial_institution_name.mandatory'),
      },
      {
        path: 'destination.countryId',
        label: 'form:field.fd_country',
        renderer: 'comboBox',
        rules: [required('validation.fd_country_id.mandatory')],
      },
      ownNameRow,
      { renderer: 'info', text: 'form:electronic.info.thirdPartyTransfer' },
      {
        path: 'destination.accountNumber',
        htmlId: 'fdAccountNumber',
        label: 'form:field.accountNumber',
        maxLength: 30,
        rules: shortText('validation.fd_account_number.mandatory'),
      },
      advisorNameRow,
      {
        path: 'advisor.email',
        label: 'form:field.fin_advisor_email',
        maxLength: 30,
        rules: [
          email('validation.financial_advisor_email.invalid'),
          shortLocalPart,
          ...shortText('validation.financial_advisor_email.mandatory'),
        ],
      },
      {
        path: 'advisor.phone',
        label: 'form:field.fin_advisor_phone',
        type: 'tel',
        inputMode: 'tel',
        maxLength: 30,
        rules: phoneRules,
      },
      {
        path: 'advisor.fax',
        htmlId: 'fdFax',
        label: 'form:field.fin_advisor_fax',
        maxLength: 30,
        rules: [pattern('PHONE', 'validation.fax.invalid'), atMost(30, 'validation.fax.invalid')],
      },
    ],
  },
];

/** Delivery of shares to another institution. The first question decides what else is asked. */
export const electronicShareForm: TransferFormModel<Path> = {
  guide: 'form:header.how.to.fill.form.electronicShare',
  authorization: 'form:footer.checkbox.authorize.electronicShare',
  firstQuestion: DESTINATION,
  // The contact section with the question comes first whatever the answer is, so the participant
  // can always change it. An answer of yes stores "international" and no stores "domestic", the
  // two values that sectionsFor knows. Contact numbers may have 30 characters here, where the wire
  // forms allow 255.
  sections: (data) => [
    {
      name: 'contactInfo',
      label: 'form:section.subtitle.participantInfo',
      introduction: <ParticipantDetails isShareForm />,
      rows: [
        ...contactRows(30),
        {
          path: DESTINATION,
          label: 'form:electronic.radio.finalDestination',
          renderer: 'radioGroup',
          answers: [
            { id: 'international', label: 'yes' },
            { id: 'domestic', label: 'no' },
          ],
          rules: [required('validation.final_destination.mandatory')],
        },
      ],
    },
    ...sectionsFor(fieldAt(data, DESTINATION).value),
  ],
  // The answer is derived afresh from the stored fields on reading. A null leaves the question
  // open, so no destination section appears until the participant answers.
  whenRead: (data) => ({ [DESTINATION]: newField(readDestination(data)) }),
  // The list of countries does not depend on what has been entered, so the data is not used.
  options: (_data, groups) => ({ 'destination.countryId': countryOptions(groups) }),
  // Both destinations ask for an institution, each in its own words.
  alsoChanged(path, data): FieldChanges {
    // Only the error goes and the value stays. Otherwise an institution left empty under
    // "domestic" would still show the domestic message after a change to "international".
    return path === DESTINATION ? { [INSTITUTION]: withError(fieldAt(data, INSTITUTION), '') } : {};
  },
};

/**
 * Anything but the two known answers, null included, gives no sections. Their fields then have no
 * rows, and changeField finds no rules for them.
 */
function sectionsFor(destination: unknown): readonly TransferSection<Path>[] {
  if (destination === 'domestic') return domesticSections;
  return destination === 'international' ? internationalSections : [];
}

/** Where the shares of a stored instruction go. */
function readDestination(data: FieldTree): 'domestic' | 'international' | null {
  const { value: countryId } = fieldAt(data, 'destination.countryId');
  // A country id of 0 or "0" counts as no country. The id is looked at before the name, so an
  // instruction that has both is international.
  if (!isEmpty(countryId) && Number(countryId) !== 0) return 'international';
  // The name of the country is asked for in the domestic sections alone, so it marks a domestic
  // instruction. With neither id nor name the answer stays open.
  return fieldAt(data, 'destination.countryName').value ? 'domestic' : null;
}
