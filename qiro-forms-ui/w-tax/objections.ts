import { stepsTaken } from '@zek/responsive-common-ui/steps';
import type { ServerFieldError } from '../open-form/requests/readObjections.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import { asksForCitizenship } from './answers/taxStatus.ts';
import { asksForTreatyCountry } from './answers/treaty.ts';
import { ADDRESS_FIELDS, type WTaxAnswers } from './answers/wTaxAnswers.ts';
import type { Journey } from './journey.ts';
import { PERSONAL_FIELDS, STEPS } from './steps.ts';

/** Fields that the services name one by one and the page shows as one, such as the declarations of a signature. */
const SHOWN_AS: Readonly<Record<string, string>> = {
  taxpayerIdType: 'taxpayerId',
  beneficialOwner: 'authorizedForeignStatusCertificate',
  notUsTaxpayer: 'authorizedForeignStatusCertificate',
  formRelatedIncomeRestrictions: 'authorizedForeignStatusCertificate',
  treatyTaxedResident: 'authorizedForeignStatusCertificate',
  brokerTransaction: 'authorizedForeignStatusCertificate',
  certificationsSignature: 'authorizedForeignStatusCertificate',
  certificationsSignatureDate: 'authorizedForeignStatusCertificate',
  w8StatementFormSignedDate: 'w8StatementSignature',
  w8StatementSignatureDate: 'w8StatementSignature',
  w8StatementPrintedName: 'w8StatementSignature',
};

const isW8 = ({ wformType }: WTaxAnswers) => wformType === 'W8';

/** The fields that can show an objection, and when the page has them. */
const PLACES: Readonly<Record<string, (answers: WTaxAnswers) => boolean>> = {
  ...Object.fromEntries(
    ['address', 'mailingAddress'].flatMap((section) =>
      ADDRESS_FIELDS.map((field) => [`${section}.${field}`, () => true]),
    ),
  ),
  birthDate: () => true,
  taxableStatus: () => true,
  countryOfCitizenship: asksForCitizenship,
  taxpayerId: (answers) => !isW8(answers) || answers.hasUsTaxId === 'YES',
  w8ForeignTaxPayerInfo: isW8,
  taxTreatyClaimed: isW8,
  residentOfTaxTreatyCountry: isW8,
  residentIncomeTaxTreaty: isW8,
  taxTreatyCountry: (answers) => isW8(answers) && asksForTreatyCountry(answers),
  authorizedForeignStatusCertificate: isW8,
  beneficialOwnerName: isW8,
  w8StatementSignature: isW8,
};

/** Objections to fields that the page does not have. The wizard shows them above its steps. */
export function noticesOf(answers: WTaxAnswers): string[] {
  const unplaced = Object.entries(answers.objections).filter(([path]) => !PLACES[path]?.(answers));
  return [...new Set(unplaced.map(([, message]) => message))];
}

const memberOf = ({ fieldName }: ServerFieldError) => fieldName.slice(fieldName.indexOf('.') + 1);

/** Whether an objection concerns the first step. */
export const isPersonal = (objection: ServerFieldError): boolean =>
  PERSONAL_FIELDS.includes(memberOf(objection));

/** The step on which the participant can meet an objection; nothing where no step asks for it. */
export const stepOf = ({ fieldName }: ServerFieldError, journey: Journey): WTaxStep | undefined =>
  stepsTaken(STEPS, journey).findLast(({ fields }) => fields.some((field) => fieldName.includes(field)))
    ?.name;

/** Puts the objections of the services where they are shown, in place of the earlier ones. */
export function withObjections(answers: WTaxAnswers, objections: readonly ServerFieldError[]): WTaxAnswers {
  const { w8ForeignTaxPayerInfo: rows } = answers;
  // A foreign id is named by itself: "w8ForeignTaxPayerInfo.123".
  const ofRow = (id: string | null) =>
    objections.find(({ fieldName }) => id && fieldName === `w8ForeignTaxPayerInfo.${id}`);
  const ofRows = rows.map(({ taxpayerId }) => ofRow(taxpayerId));
  const others = objections.filter((objection) => !ofRows.includes(objection));
  return {
    ...answers,
    w8ForeignTaxPayerInfo: rows.map((row, index) => ({ ...row, error: ofRows[index]?.message ?? row.error })),
    objections: Object.fromEntries(others.map((objection) => [placeOf(objection), objection.message])),
  };
}

function placeOf(objection: ServerFieldError): string {
  const { fieldName } = objection;
  const member = memberOf(objection);
  if (ADDRESS_FIELDS.some((field) => field === member)) {
    return fieldName.startsWith('mailingAddress') ? `mailingAddress.${member}` : `address.${member}`;
  }
  return SHOWN_AS[member] ?? member;
}
