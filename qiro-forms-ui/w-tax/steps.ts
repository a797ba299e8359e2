import type { WTaxFormType } from '../open-form/forms.ts';
import type { ParticipantDetail } from '../open-form/requests/resources.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import type { FormText } from '../texts/index.ts';
import { keepsRules } from './answers/remarks.ts';
import { isTaxStatusValid } from './answers/taxStatus.ts';
import { isTreatyComplete } from './answers/treaty.ts';
import { ADDRESS_FIELDS, type WTaxAnswers } from './answers/wTaxAnswers.ts';
import type { AddressWords } from './personal-information/addressWords.ts';
import { personalRows } from './personal-information/personalRows.ts';

/** What the steps look at beside the answers. */
export interface Surroundings {
  words: AddressWords;
  participant: ParticipantDetail;
  /** Those that have a tax treaty; none before a screen has asked for them. */
  treatyCountries: readonly string[];
}

export interface WTaxStepRow {
  id: WTaxStep;
  /** Its entry in the list of steps. */
  name: FormText;
  heading: Record<WTaxFormType, FormText>;
  /** What the button says, except where it submits the form. */
  button: FormText;
  /** The forms that have this step. */
  forms: readonly WTaxFormType[];
  canContinue: (answers: WTaxAnswers, surroundings: Surroundings) => boolean;
  /** What the services' names of the fields on this step contain. */
  fields: readonly string[];
}

/** What the first step asks for. */
export const PERSONAL_FIELDS: readonly string[] = ['birthDate', 'addressType', ...ADDRESS_FIELDS];

const BOTH = ['W8', 'W9'] as const;
const inBoth = (text: FormText) => ({ W8: text, W9: text });

/** The steps of the wizard in their order. */
const WTAX_STEPS: readonly WTaxStepRow[] = [
  {
    id: 'personal-info',
    name: 'form:w.tax.common.step.name.1',
    heading: inBoth('form:w.tax.common.step.heading.personal_information'),
    button: 'form:w.tax.button.continue',
    forms: BOTH,
    canContinue: (answers, { words }) => keepsRules(answers, personalRows(answers, words)),
    fields: PERSONAL_FIELDS,
  },
  {
    id: 'tax-status',
    name: 'form:w.tax.common.step.name.2',
    heading: inBoth('form:w.tax.common.step.heading.tax_form_selection'),
    button: 'form:w.tax.button.continue',
    forms: BOTH,
    canContinue: isTaxStatusValid,
    fields: ['countryOfCitizenship', 'taxableStatus', 'taxpayerId', 'w8ForeignTaxPayerInfo'],
  },
  {
    id: 'verify-information',
    name: 'form:w.tax.common.step.name.3',
    heading: inBoth('form:w.tax.common.step.heading.w9'),
    button: 'form:w.tax.button.verify_and_continue',
    forms: BOTH,
    canContinue: () => true,
    fields: [],
  },
  {
    id: 'w-tax-certification',
    name: 'form:w.tax.common.step.name.4',
    heading: {
      W8: 'form:w.tax.common.step.heading.w8.claim_tax_treaty',
      W9: 'form:w.tax.common.step.heading.legal_information',
    },
    button: 'form:w.tax.button.continue',
    forms: BOTH,
    canContinue: (answers, surroundings) =>
      answers.certificationsSignatureDate !== null &&
      (answers.wformType === 'W9' || isTreatyComplete(answers, surroundings)),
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
  },
  {
    id: 'w9-tax-certification-instructions',
    name: 'form:w.tax.common.step.name.5',
    heading: inBoth('form:w.tax.common.step.heading.W9_TAX_CERTIFICATION_INSTRUCTIONS'),
    button: 'form:w.tax.button.continue',
    forms: ['W9'],
    canContinue: ({ checkboxAgreeRequestTaxpayerId }) => checkboxAgreeRequestTaxpayerId,
    fields: [],
  },
  {
    id: 'statement-of-unchanged',
    name: 'form:w.tax.common.step.name.6',
    heading: inBoth('form:w.tax.common.step.heading.W8_STATEMENT_OF_UNCHANGED'),
    button: 'form:w.tax.button.continue',
    forms: ['W8'],
    canContinue: ({ beneficialOwnerName, w8StatementSignatureDate }) =>
      beneficialOwnerName === '' || w8StatementSignatureDate !== null,
    fields: [
      'beneficialOwnerName',
      'w8StatementFormSignedDate',
      'w8StatementSignature',
      'w8StatementPrintedName',
    ],
  },
];

/** The steps that the participant goes through. */
export const stepsOf = (formType: WTaxFormType) => WTAX_STEPS.filter(({ forms }) => forms.includes(formType));
