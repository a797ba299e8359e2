import type { ClientRequest } from '../host/index.ts';
import { readListIfAny, readNumber } from './read.ts';

/** Company settings that more than one app knows, by their codes. */
export const COMPANY_SETTING = {
  /** Shares come in parts. */
  FRACTIONAL_SHARES: 4822,
  /** The company has switched transactions off. */
  TRANSACTIONS_OFF: 4831,
} as const;

interface AskedSetting {
  sofCode: number;
  shortDescription?: string;
}

/** Asks a company which of some settings are on. The reply leaves out those that are off. */
export const companySettingCodes = {
  request: (service: string, settings: readonly AskedSetting[]): ClientRequest => ({
    method: 'POST',
    url: `${service}/company/company-cct-settings`,
    data: settings,
  }),
  read: (reply: unknown) => readCodes(readListIfAny(reply).map(({ sofCode }) => sofCode)),
};

/** Asks the platform which of some settings are on. They come as bare codes. */
export const platformSettingCodes = {
  request: (service: string, codes: readonly number[]): ClientRequest => ({
    method: 'POST',
    url: `${service}/platform-services/sof-code`,
    data: codes,
  }),
  read: (reply: unknown) => (Array.isArray(reply) ? readCodes(reply) : []),
};

const readCodes = (codes: readonly unknown[]) => codes.map(readNumber).filter((code) => code !== undefined);
