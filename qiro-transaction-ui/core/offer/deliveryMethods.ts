import {
  type Row,
  readCode,
  readListIfAny,
  readRecord,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import type { Proceeds } from './products.ts';

/** Codes of delivery methods on which more than a label depends. */
export const DELIVERY = { KOL_ACCOUNT: '1', CHECK: '2' } as const;

/** The finer choice that sends a check by express. */
export const EXPRESS = '2';

/**
 * Marks the delivery of shares that are registered with the company's transfer agent. It has the code "8" of a
 * transfer of cash, but needs no form.
 */
const DIRECT_REGISTRATION = '3523';

/** A finer choice within a delivery method: an account, or another code. */
export interface DeliverySubOption {
  /** As it is kept and sent: in lower case. */
  value: string;
  accountNumber: string;
  /** Stands in brackets behind the account. */
  userCode: string;
}

/** The fees of a transfer and the amounts that they depend on, in rising order. */
export interface DeliveryFees {
  institution: string;
  tier: string;
  fees: readonly string[];
  ranges: readonly string[];
}

export interface DeliveryMethod {
  code: string;
  isOffered: boolean;
  /** Restrictions of this type bar a grant or lot from the method. */
  restriction: string;
  isDirectRegistration: boolean;
  userCode: string;
  subOptions: readonly DeliverySubOption[];
  /** For a transfer abroad the first is in US dollars, the second in another currency. */
  fees: readonly DeliveryFees[];
}

/** A method without a code has no name, either, and would seem to be chosen while none is. */
export const readDeliveryMethods = (list: unknown): DeliveryMethod[] =>
  readListIfAny(list)
    .map((method) => {
      const restriction = readCode(method.restrictionSofCode);
      return {
        code: readCode(method.deliveryMethodCode),
        isOffered: method.deliveryMethodEnabled === true,
        restriction,
        isDirectRegistration: restriction === DIRECT_REGISTRATION,
        userCode: readCode(method.deliveryMethodUserCode),
        subOptions: readRows(method.subOptionDto).map(readSubOption),
        fees: readRows(method.deliveryMethodFeeRange).map(readFees),
      };
    })
    .filter(({ code }) => code);

function readSubOption({ accountNumber, optionUserCode, optionCode }: Row): DeliverySubOption {
  const account = readCode(accountNumber);
  return {
    value: (account || readCode(optionCode)).toLowerCase(),
    accountNumber: account,
    userCode: readCode(optionUserCode),
  };
}

function readFees({ institutionType, tireType, feeRangeDetails }: Row): DeliveryFees {
  const [details] = readRows(feeRangeDetails);
  return {
    institution: readCode(institutionType),
    tier: readCode(tireType),
    fees: textsOf(details?.feeDetails),
    ranges: textsOf(details?.rangeDetails),
  };
}

const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(readText) : []);

/** Where the participant holds accounts with the firm. */
export interface Account {
  accountNumber: string;
  primaryAccount: boolean;
}

export const readAccounts = (reply: unknown): Account[] =>
  readRows(readRecord(reply).accountNumberList).map(({ accountNumber, primaryAccount }) => ({
    accountNumber: readCode(accountNumber),
    primaryAccount: primaryAccount === true,
  }));

export const primaryAccount = (accounts: readonly Account[]): string =>
  accounts.find((account) => account.primaryAccount && account.accountNumber)?.accountNumber ?? '';

/** What a participant chooses from within a method. Cash is not moved to the account that it lies in. */
export function offeredSubOptions(
  { code, subOptions }: DeliveryMethod,
  product: string,
  accounts: readonly Account[],
): readonly DeliverySubOption[] {
  const own = primaryAccount(accounts).toLowerCase();
  return own && code === DELIVERY.KOL_ACCOUNT && product === 'GETCASH'
    ? subOptions.filter(({ accountNumber }) => accountNumber.toLowerCase() !== own)
    : subOptions;
}

/** Products that call some of the methods by names of their own. */
const OWN_NAMES: Readonly<Partial<Record<string, readonly string[]>>> = {
  SELLSHARES: ['1', '2', '3', '4', '8', '9'],
  TRANSFERSHARES: ['X', '8', 'X_KOL'],
};

/** The text key of a method's name where it is chosen. */
export const deliveryOptionKey = (code: string, product: string, proceeds: string): string =>
  OWN_NAMES[product]?.includes(code)
    ? `transaction.deliverymethod.${proceeds}.${product.toLowerCase()}.${code}.name`
    : deliveryMethodKey(code, product, proceeds);

/**
 * The text key of the chosen method's name. The text of a method with an account has a place for it,
 * `deliveryMethodSubOption`.
 */
export function deliveryMethodKey(code: string, product: string, proceeds: string, subOption = ''): string {
  if (code === DELIVERY.KOL_ACCOUNT) {
    if (product === 'ESOP' || product === 'STOCKSETTLEDSAR') return 'transaction.deliverymethod.deposit';
    if (product === 'GETCASH') return `transaction.deliverymethod.transfer${subOption && '_with_account'}`;
  }
  const group: Proceeds = proceeds === 'cash' ? 'cash' : 'shares';
  return `transaction.deliverymethod.${group}.${code}.name`;
}
