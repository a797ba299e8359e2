import { readAmount } from '@zek/responsive-common-ui/format';
import { readCode, readText } from '@zek/responsive-common-ui/resources';
import { ASSET_TYPES, type AssetType } from './homepage/constants.ts';
import { getPositiveNumberForAward } from './homepage/records.ts';
import { textKeys } from './homepage/textKeys.ts';

/** An amount, which may be sent as a text such as "1,234.50", or the mask in its place. */
export type Amount = number | string;

/** A holding at KOL as the services give it. Of each list, the first value counts. */
export interface KolAssetItem {
  type: string;
  availableValue?: readonly { value: Amount }[] | null;
  unavailableValue?: readonly { value: Amount }[] | null;
  totalValue?: readonly { value: Amount }[] | null;
}

/** A cash balance at KOL, or an asset that is held elsewhere. */
export interface OtherAssetItem {
  id: string;
  /** A text key, or a name that may begin with one. */
  source: string;
  amount: Amount;
}

/** The text keys of a holding's name and of the path that leads to it. */
interface HoldingTypeInfo {
  name: string;
  link: string;
}

export interface HeldHoldingRow {
  id: string;
  type: HoldingTypeInfo;
  availableValue: Amount | undefined;
  unavailableValue: Amount | undefined;
  totalValue: Amount | undefined;
}

export interface OtherHoldingRow {
  id: string;
  type: string;
  totalValue: Amount;
}

const HOLDING_TYPE_INFO = {
  GRANT_OPTIONS: {
    name: textKeys.HOMEPAGE_STOCK_OPTIONS,
    link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_OPTIONS_LINK,
  },
  GRANT_RESTRICTED: {
    name: textKeys.HOMEPAGE_RESTRICTED,
    link: textKeys.HOMEPAGE_REDIRECT_RESTRICTED_LINK,
  },
  GRANT_PERFORMANCE: {
    name: textKeys.HOMEPAGE_PERFORMANCE,
    link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_PERFORMANCE_LINK,
  },
  GRANT_SAR: { name: textKeys.HOMEPAGE_SAR, link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_SAR_LINK },
  GRANT_RESTRICTED_CASH: {
    name: textKeys.HOMEPAGE_RESTRICTED_CASH,
    link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_RESTRICTED_CASH_LINK,
  },
  GRANT_PERFORMANCE_CASH: {
    name: textKeys.HOMEPAGE_PERFORMANCE_CASH,
    link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_PERFORMANCE_CASH_LINK,
  },
  SHARES: { name: textKeys.HOMEPAGE_SHARES, link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_SHARES_LINK },
  OTHER_HOLDING: {
    name: textKeys.HOMEPAGE_OTHER_HOLDINGS,
    link: textKeys.HOMEPAGE_REDIRECT_HOLDINGS_OTHER_HOLDINGS_LINK,
  },
} satisfies Record<AssetType, HoldingTypeInfo>;

/** The names of the cash balances at KOL by their sources, in the order in which they show. */
const KOL_CASH = new Map<string, string>([
  [textKeys.COMMON_CASH, textKeys.HOMEPAGE_CASH],
  [textKeys.HOMEPAGE_MONEY_MARKET_FUND, textKeys.HOMEPAGE_MONEY_MARKET_FUND],
  [textKeys.HOMEPAGE_PENDING_CASH_DISBURSEMENT, textKeys.HOMEPAGE_PENDING_CASH_DISBURSEMENT],
  [textKeys.HOMEPAGE_DEBIT_BALANCE, textKeys.HOMEPAGE_DEBIT_BALANCE],
  [textKeys.HOMEPAGE_TRADE_DATE_BALANCE, textKeys.HOMEPAGE_TRADE_DATE_BALANCE],
]);

/** A number wherever the amount shows as one, so that it counts in sums. */
const toNumber = <Value>(amount: Value): Value | number => readAmount(amount) ?? amount;

const isAssetType = (type: string): type is AssetType => Object.hasOwn(HOLDING_TYPE_INFO, type);

/** What is held at KOL: awards and shares, then cash. */
export function updateKolAssets(
  kolAssets: readonly KolAssetItem[],
  otherAssets: readonly OtherAssetItem[],
): HeldHoldingRow[] {
  const awards = kolAssets.flatMap(({ type: code, ...values }) => {
    const type = readCode(code);
    const amountOf = (list: KolAssetItem['totalValue']) =>
      getPositiveNumberForAward(type, toNumber(list?.[0]?.value));
    const row = {
      availableValue: amountOf(values.availableValue),
      unavailableValue: amountOf(values.unavailableValue),
      totalValue: amountOf(values.totalValue),
    };
    const isEmpty = Object.values(row).every((amount) => amount === undefined);
    if (type === ASSET_TYPES.OTHER_HOLDING || !isAssetType(type) || isEmpty) return [];
    return { id: type, type: HOLDING_TYPE_INFO[type], ...row };
  });
  const cash = [...KOL_CASH].flatMap(([source, name]) =>
    otherAssets
      .filter((asset) => readCode(asset.source) === source)
      .map(({ id, amount }) => ({ id, amount: toNumber(amount) }))
      .filter(({ amount }) => amount !== 0)
      .map(({ id, amount }) => ({
        id,
        type: { name, link: HOLDING_TYPE_INFO.OTHER_HOLDING.link },
        availableValue: amount,
        unavailableValue: typeof amount === 'number' ? 0 : amount,
        totalValue: amount,
      })),
  );
  return [...awards, ...cash];
}

/** What is held elsewhere. */
export const updateOtherHoldings = (otherAssets: readonly OtherAssetItem[]): OtherHoldingRow[] =>
  otherAssets
    .map(({ id, source, amount }) => {
      const value = toNumber(amount);
      // Of what is held elsewhere, -1 is an amount that is not known yet.
      return { id, type: readText(source), totalValue: value === -1 ? 'TBD' : value };
    })
    .filter(({ type }) => {
      const key = type.trim();
      return !KOL_CASH.has(key) && key !== textKeys.HOMEPAGE_AVAILABLE_BALANCE_WITHOUT_LINK;
    });
