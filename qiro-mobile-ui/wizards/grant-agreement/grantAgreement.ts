import { readCode, readRecord, readText } from '@zek/responsive-common-ui/resources';
import { showsAnything } from '@zek/responsive-common-ui/safe-content';

export const OGC_PATH = {
  START: 'start',
  CONFIRM: 'confirm',
  DECLINE_CONFIRM: 'decline-confirm',
  SUCCESS: 'success',
  DECLINE_SUCCESS: 'decline-success',
} as const;

export type OgcStep = (typeof OGC_PATH)[keyof typeof OGC_PATH];

/** What the participant may decide, by the word for it in the service's address. */
export type OgcAction = 'ACCEPT' | 'DECLINE';

export interface Agreement {
  agreementText: string;
  /** The name that signs the agreement; empty where it needs no signature. */
  esignatureFullName: string;
  isDeclineAllowed: boolean;
  /** What the buttons read, by the codes of their texts. */
  acceptButtonCode: string;
  declineButtonCode: string;
}

/** An agreement as its service sends it. Nobody can agree to a reply that shows no text. */
export function readAgreement(reply: unknown): Agreement {
  const agreement = readRecord(reply);
  const { declineAllowed } = agreement;
  const agreementText = readText(agreement.agreementText);
  if (!showsAnything(agreementText)) throw new TypeError('The agreement has no text');
  return {
    agreementText,
    esignatureFullName: readText(agreement.esignatureFullName),
    isDeclineAllowed: declineAllowed !== false && declineAllowed !== null,
    acceptButtonCode: readCode(agreement.acceptButtonCode),
    declineButtonCode: readCode(agreement.declineButtonCode),
  };
}

/** Whether a typed name signs the agreement: letter by letter, but for the blanks that services pad names with. */
export function signs(typed: string, { esignatureFullName }: Pick<Agreement, 'esignatureFullName'>): boolean {
  const name = asTyped(esignatureFullName.replace(/ {2,}/g, ' '));
  return [name, name.trim()].includes(asTyped(typed));
}

/** Keyboards differ in how they write an accent, and those of iPhones curl apostrophes. */
const asTyped = (name: string) => name.normalize().replace(/[‘’]/g, "'");
