import { line } from '#line';

/** The company settings that the app knows, by their codes. A setting that is off is absent from the reply. */
const COMPANY_SETTING = {
  /** Shares of the purchase plan come in parts, shown with three decimals. */
  FRACTIONAL_SHARES: 4822,
  /** The company refuses transactions. */
  TRANSACTIONS_DISABLED: 4831,
} as const;

/** The settings that are asked for. */
export function companySettings() {
  const fractionalShares = {
    sofCode: COMPANY_SETTING.FRACTIONAL_SHARES,
    shortDescription: 'ESPP FRACTIONAL SHARE FLAG',
  };
  return line.canStopTransactions
    ? [fractionalShares, { sofCode: COMPANY_SETTING.TRANSACTIONS_DISABLED }]
    : [fractionalShares];
}

/** Whether a setting is on. Nobody can say so before the settings have come. */
export const hasSetting = (settings: readonly string[] | undefined, setting: keyof typeof COMPANY_SETTING) =>
  settings?.includes(String(COMPANY_SETTING[setting]));
