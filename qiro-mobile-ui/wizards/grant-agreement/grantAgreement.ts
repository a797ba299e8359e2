import { isRecord } from '@zek/responsive-common-ui/host';
import { readRecord, readText } from '@zek/responsive-common-ui/resources';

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

/** An agreement as its service sends it; nothing where the reply is empty: there is nothing to decide then. */
export function readAgreement(reply: unknown): Agreement | null {
  const agreement = readRecord(reply);
  if (!isRecord(reply) || Object.keys(agreement).length === 0) return null;
  const { declineAllowed } = agreement;
  return {
    agreementText: readText(agreement.agreementText),
    esignatureFullName: readText(agreement.esignatureFullName),
    isDeclineAllowed: declineAllowed !== false && declineAllowed !== null,
    acceptButtonCode: readText(agreement.acceptButtonCode),
    declineButtonCode: readText(agreement.declineButtonCode),
  };
}

/** Whether a typed name signs the agreement: letter by letter, but for the runs of blanks that services send. */
export const signs = (typed: string, { esignatureFullName }: Agreement) =>
  typed === esignatureFullName.replace(/ {2,}/g, ' ');
