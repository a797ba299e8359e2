/*
 * Defines the wizard as a table: the order of the rows is the order of the steps, and each row
 * brings its texts, its screen and its test for completeness. The tests are pure functions of the
 * journey, so whether a step is done is derived from the answers and not stored. The last two rows
 * exclude each other by form type, which means that a change of tax status can also change which
 * steps follow.
 */
import { asksNothing, type WizardStep } from '@zek/responsive-common-ui/steps';
import type { ComponentType } from 'react';
import type { WTaxFormType } from '../open-form/formTypes.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import type { FormText } from '../texts/index.ts';
import { keepsRules } from './answers/remarks.ts';
import { isTaxStatusComplete } from './answers/taxStatus.ts';
import { isTreatyComplete } from './answers/treaty.ts';
import { ADDRESS_FIELDS } from './answers/wTaxAnswers.ts';
import { StatementOfUnchanged } from './certification/StatementOfUnchanged.tsx';
import { TaxCertification } from './certification/TaxCertification.tsx';
import { W9TaxCertificationInstructions } from './certification/W9TaxCertificationInstructions.tsx';
import type { Journey } from './journey.ts';
import { PersonalInformation } from './personal-information/PersonalInformation.tsx';
import { personalRows } from './personal-information/personalRows.ts';
import { TaxStatus } from './tax-status/TaxStatus.tsx';
import { VerifyInformation } from './verification/VerifyInformation.tsx';

/**
 * The name is limited to WTaxStep, so a new step has to be added to that type as well.
 */
export interface WTaxStepRow extends WizardStep<WTaxStep, Journey> {
  /** Its entry in the list of steps. */
  title: FormText;
  /**
   * Both forms need an entry, even where the step belongs to one of them or the text is the same.
   */
  heading: Record<WTaxFormType, FormText>;
  /** What the button says, except where it submits the form. */
  button: FormText;
  /** Parts of the services' names for the fields on this step, by which an objection finds it. */
  fields: readonly string[];
  /**
   * Takes no props of its own, so a screen has to get the answers by itself.
   */
  Screen: ComponentType;
}

/** What the first step asks for. */
export const PERSONAL_FIELDS: readonly string[] = ['birthDate', 'addressType', ...ADDRESS_FIELDS];

/**
 * Fills both entries of a heading with one text.
 */
const inBoth = (text: FormText) => ({ W8: text, W9: text });

/** The steps of the wizard in their order. */
export const STEPS: readonly WTaxStepRow[] = [
  {
    name: 'personal-info',
    title: 'form:w.tax.common.step.name.1',
    heading: inBoth('form:w.tax.common.step.heading.personal_information'),
    button: 'form:w.tax.button.continue',
    // The rows are rebuilt from the answers at each call, so a country changed to CANADA makes an
    // empty state or zip count at once.
    isComplete: ({ answers, words }) => keepsRules(answers, personalRows(answers, words)),
    fields: PERSONAL_FIELDS,
    Screen: PersonalInformation,
  },
  {
    name: 'tax-status',
    title: 'form:w.tax.common.step.name.2',
    heading: inBoth('form:w.tax.common.step.heading.tax_form_selection'),
    button: 'form:w.tax.button.continue',
    isComplete: ({ answers }) => isTaxStatusComplete(answers),
    fields: ['countryOfCitizenship', 'taxableStatus', 'taxpayerId', 'w8ForeignTaxPayerInfo'],
    Screen: TaxStatus,
  },
  {
    name: 'verify-information',
    title: 'form:w.tax.common.step.name.3',
    heading: inBoth('form:w.tax.common.step.heading.w9'),
    button: 'form:w.tax.button.verify_and_continue',
    isComplete: asksNothing,
    fields: [],
    Screen: VerifyInformation,
  },
  {
    name: 'w-tax-certification',
    title: 'form:w.tax.common.step.name.4',
    heading: {
      W8: 'form:w.tax.common.step.heading.w8.claim_tax_treaty',
      W9: 'form:w.tax.common.step.heading.legal_information',
    },
    button: 'form:w.tax.button.continue',
    // Both forms need the signature date, but the treaty questions are passed over for a W-9. The
    // rest of the journey goes to isTreatyComplete separately from the answers.
    isComplete: ({ answers, ...journey }) =>
      answers.certificationsSignatureDate !== null &&
      (answers.wformType === 'W9' || isTreatyComplete(answers, journey)),
    fields: [
      'taxTreatyClaimed',
      'residentOfTaxTreatyCountry',
      'taxTreatyCountry',
      'residentIncomeTaxTreaty',
      'authorizedForeignStatusCertificate',
      'beneficialOwner',
      'notUsTaxpayer',
      'formRelatedIncomeRestrictions',
      'treatyTaxedResident',
      'brokerTransaction',
      'certificationsSignature',
    ],
    Screen: TaxCertification,
  },
  {
    name: 'w9-tax-certification-instructions',
    title: 'form:w.tax.common.step.name.5',
    heading: inBoth('form:w.tax.common.step.heading.W9_TAX_CERTIFICATION_INSTRUCTIONS'),
    button: 'form:w.tax.button.continue',
    // Depends on the form type in the answers, which the tax status and the citizenship can change
    // on an earlier step.
    isTaken: ({ answers }) => answers.wformType === 'W9',
    // Reading the request is confirmed by the checkbox alone; no date is asked for here.
    isComplete: ({ answers }) => answers.checkboxAgreeRequestTaxpayerId,
    fields: [],
    Screen: W9TaxCertificationInstructions,
  },
  {
    name: 'statement-of-unchanged',
    title: 'form:w.tax.common.step.name.6',
    heading: inBoth('form:w.tax.common.step.heading.W8_STATEMENT_OF_UNCHANGED'),
    button: 'form:w.tax.button.continue',
    // The counterpart of the condition above: no form type satisfies both.
    isTaken: ({ answers }) => answers.wformType === 'W8',
    // The statement is optional, and the name decides whether it is made. An empty name completes
    // the step at once; with a name such as 'Tom', the step stays open until the signature date is
    // there.
    isComplete: ({ answers }) =>
      answers.beneficialOwnerName === '' || answers.w8StatementSignatureDate !== null,
    fields: [
      'beneficialOwnerName',
      'w8StatementFormSignedDate',
      'w8StatementSignature',
      'w8StatementPrintedName',
    ],
    Screen: StatementOfUnchanged,
  },
];
