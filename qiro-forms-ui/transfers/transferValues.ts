/*
 * Holds the starting values of each transfer form as plain nested objects. Their keys make up the
 * paths by which fields are found, such as `bankAccount.bankName`, so renaming one also changes
 * what is sent.
 */
import type { TransferFormType } from '../open-form/formTypes.ts';

/** The transfer forms as they are before anybody has filled them in, in the order in which services get them. */

const contactInfo = { homePhone: '', workPhone: '', fax: '' };
/**
 * Like the other constants here, this is one object shared by several forms. Writing into it in
 * place would change them all.
 */
const bankAddress = { line1: '', line2: '', line3: '' };
const creditInstruction = { accountNumber: '', beneficiaryName: '', institutionName: '' };

/**
 * `satisfies` demands an entry for each form type, yet keeps the exact shape of each for type
 * inference. The cast on `finalDestination` is needed because a bare null would not admit the two
 * answers.
 */
export const transferValues = {
  ach: {
    checkInformation: { bankRoutingNumber: '', accountNumber: '', checkNumber: '', accountType: '' },
    contactInfo: { phone: '', fax: '', email: '' },
    submissionDate: '',
  },
  domestic: {
    contactInfo,
    bankAccount: {
      bankName: '',
      bankAddress,
      accountNumber: '',
      beneficiaryName: '',
      abaNumber: '',
      bankPhone: '',
    },
    creditInstruction,
    submissionDate: '',
  },
  electronicShare: {
    contactInfo,
    advisor: { name: '', email: '', phone: '', fax: '' },
    destination: {
      financialInstitutionName: '',
      yourName: '',
      accountNumber: '',
      dtcNumber: '',
      financialInstitutionPhone: '',
      countryId: '',
      countryName: '',
    },
    clearingFirm: {
      intermediaryClearingFirmName: '',
      dtcNumber: '',
      clearingFirmNameForFinInst: '',
      accountNumber: '',
    },
    finalDestination: null as 'domestic' | 'international' | null,
    submissionDate: '',
  },
  international: {
    contactInfo,
    bankAccount: {
      bankName: '',
      bankAddress,
      accountNumber: '',
      countryName: '',
      bankPhone: '',
      beneficiaryName: '',
    },
    creditInstruction,
    wireInstruction: { currency: { code: '', name: '' }, countryId: '', swiftCode: '', bankCode: '' },
    submissionDate: '',
  },
} satisfies Record<TransferFormType, object>;
