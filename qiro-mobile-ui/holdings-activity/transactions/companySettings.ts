import { FRACTIONAL_SHARE_FLAG, TRANSACTION_WIZARD_DISABLE } from '../../core/configuration/appConfig.ts';
import type { SofCodeSetting } from '../../core/requests/replies/index.ts';
import { line } from '../../line.ts';

/** The company settings that holdings and activity ask for: parts of shares, and a stop of transactions. */
export function companySettingsQuery(): { reqParams: readonly SofCodeSetting[] } {
  const { SOF_CODE, DESCRIPTION } = FRACTIONAL_SHARE_FLAG;
  const fractionalShares = { sofCode: SOF_CODE, shortDescription: DESCRIPTION };
  return {
    reqParams: line.canStopTransactions
      ? [fractionalShares, { sofCode: TRANSACTION_WIZARD_DISABLE }]
      : [fractionalShares],
  };
}
