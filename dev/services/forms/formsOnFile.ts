import { slashDate, today } from '../dates.ts';

/** The services' names of the forms. Both tax forms are one record there. */
export type FormName = 'ach-transfer' | 'wire-domestic' | 'wire-international' | 'shares' | 'w8' | 'w9';

interface Submission {
  submissionId: number;
  submissionDate: string;
  form: Readonly<Record<string, unknown>>;
  /** Some older submissions have no document to download. */
  hasDocument: boolean;
}

/** What the instructions service remembers of a participant. */
export interface FormsOnFile {
  participantId: string;
  accountNumber: string;
  address: Readonly<Record<'line1' | 'line2' | 'line3' | 'city' | 'state' | 'zip' | 'country', string>>;
  fdicEnrolled: boolean | null;
  submissions: Partial<Record<FormName, Submission>>;
  /** Instructions of single orders, by "order id/form name". */
  byOrder: Record<string, Readonly<Record<string, unknown>>>;
  /** The id of the form that was saved last. */
  lastId: number;
}

/** A participant of whom no form is on file. */
export const noForms = (): FormsOnFile => ({
  participantId: '4418270',
  accountNumber: 'KB 55712',
  address: {
    line1: '118 Orchard Street',
    line2: 'Apartment 4',
    line3: '',
    city: 'Hoboken',
    state: 'NJ',
    zip: '07030',
    country: 'UNITED STATES',
  },
  fdicEnrolled: null,
  submissions: {},
  byOrder: {},
  lastId: 70100,
});

const achForm = {
  checkInformation: {
    bankRoutingNumber: '021000021',
    accountNumber: '55018734',
    checkNumber: null,
    accountType: 'CHECKING',
  },
  contactInfo: { phone: '201-555-0143', fax: null, email: 'maya.lindqvist@aldermoor.example' },
};

/** A participant with an account for every kind of transfer, and a W-9. */
export const sampleForms = (): FormsOnFile => ({
  ...noForms(),
  fdicEnrolled: false,
  // Of a withdrawal that is still open.
  byOrder: { '55120081/ach-transfer': achForm },
  submissions: {
    'ach-transfer': submission(70011, achForm),
    'wire-international': submission(70025, {
      contactInfo: { homePhone: '201-555-0143', workPhone: '201-555-0190', fax: null },
      bankAccount: {
        bankName: 'Banque de la Seine',
        bankAddress: { line1: '12 Rue du Pont', line2: 'Paris', line3: null },
        accountNumber: 'FR7630006000011234567890189',
        countryName: 'France',
        bankPhone: '+33 1 55 50 10 00',
        beneficiaryName: 'Maya Lindqvist',
      },
      creditInstruction: { accountNumber: null, beneficiaryName: null, institutionName: null },
      wireInstruction: {
        currency: { code: 'EUR', name: 'Euro' },
        countryId: 75,
        swiftCode: 'BDLSFRPP',
        bankCode: null,
      },
    }),
    w9: submission(
      70032,
      {
        wformType: 'W9',
        participantName: 'Maya Lindqvist',
        taxableStatus: 'US',
        taxpayerIdType: true,
        taxpayerId: '123456789',
        birthDate: [1984, 6, 17],
      },
      false,
    ),
  },
});

function submission(submissionId: number, form: Submission['form'], hasDocument = true): Submission {
  return { submissionId, submissionDate: '11/14/2024', form, hasDocument };
}

/** Keeps a form as the participant's latest, and gives it its id. */
export function submit(forms: FormsOnFile, name: FormName, form: Submission['form']): number {
  const submissionId = nextId(forms);
  forms.submissions[name] = { submissionId, submissionDate: slashDate(today()), form, hasDocument: true };
  return submissionId;
}

export function nextId(forms: FormsOnFile): number {
  forms.lastId += 1;
  return forms.lastId;
}
