import {
  type Row,
  readCode,
  readDate,
  readList,
  readNumber,
  readRecord,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { withMembers } from '#core/requests/replies.ts';

/** The election on file, and what it is for. Its other members are shown as they come. */
export function readElectionDetails(reply: unknown) {
  const details = readRecord(reply);
  return withMembers(details, {
    grantType: readCode(details.grantType),
    taxPaymentMethod: readCode(details.taxPaymentMethod) || null,
    carryForward: details.carryForward === true,
    taxPaymentCode: readCode(details.taxPaymentCode),
    shareDeliveryCode: readCode(details.shareDeliveryCode),
    cashDeliveryCode: readCode(details.cashDeliveryCode),
    vestDate: readDate(details.vestDate),
    vestUnitReferenceNumber: readText(details.vestUnitReferenceNumber),
  });
}

export type TaxElectionDetails = ReturnType<typeof readElectionDetails>;

/** What the company allows. */
export function readConfiguration(reply: unknown) {
  const configuration = readRecord(reply);
  return {
    grantType: readCode(configuration.grantType),
    // The service spells it so.
    isWithholdingAllowed: configuration.witholdingAllowed === true,
    isCarryForwardAllowed: configuration.carryForwardAllowed === true,
    blackoutMethod: readCode(configuration.blackoutDefaultTaxPaymentMethod),
    federal: readRateRule(configuration, 'Federal'),
    state: readRateRule(configuration, 'State'),
  };
}

export type TaxElectionConfiguration = ReturnType<typeof readConfiguration>;

const readRateRule = (configuration: Row, name: 'Federal' | 'State') => ({
  /** The rate on file; 0 where there is none. */
  current: readNumber(configuration[`current${name}Tax`]) ?? 0,
  min: readNumber(configuration[`min${name}Tax`]) ?? 0,
  max: readNumber(configuration[`max${name}Tax`]) ?? 100,
});

export type RateRule = ReturnType<typeof readRateRule>;

/** One method among those that are offered. */
export interface MethodOption {
  method: string;
  isDefault: boolean;
}

const readOption = (option: Row, member: string): MethodOption => ({
  method: readCode(option[member]),
  isDefault: option.defaultSelection === true,
});

export const readPaymentOptions = (reply: unknown) =>
  readList(reply).map((option) => readOption(option, 'taxPaymentMethod'));

export interface DeliveryOption extends MethodOption {
  isDisabled: boolean;
  /** The accounts to choose from, where the method needs one. */
  accounts: readonly DeliveryAccount[];
  /** The shares are sold, and the participant says where the cash goes. */
  needsCashMethod: boolean;
}

export interface DeliveryAccount {
  accountNumber: string;
  isPrimary: boolean;
}

export const readDeliveryOptions =
  (member: 'shareDeliveryMethod' | 'cashDeliveryMethod') => (reply: unknown) =>
    readList(reply).map(
      (option): DeliveryOption => ({
        ...readOption(option, member),
        isDisabled: option.disabled === true,
        accounts:
          option.accountSelectionRequired === true ? readRows(option.availableAccounts).map(readAccount) : [],
        needsCashMethod: option.cashDeliveryMethodRequired === true,
      }),
    );

const readAccount = (account: Row): DeliveryAccount => ({
  accountNumber: readCode(account.accountNumber),
  isPrimary: account.primaryAccount === true,
});
