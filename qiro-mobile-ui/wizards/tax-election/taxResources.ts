/*
 * Declares which addresses the election's records come from and which reader turns each reply into
 * typed data, and sends the finished election back. Components reach the records through the two
 * hooks, by resource name and parameters. The records depend on each other: the configuration
 * needs a grant type, the share options a payment method, and the cash options may need a share
 * method as well.
 */
import { sendRequest } from '#core/requests/client.ts';
import { encodePath as path } from '#core/requests/encodePath.ts';
import { get, listOf, put } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { createAppResources } from '#core/resources.ts';
import {
  readConfiguration,
  readDeliveryOptions,
  readElectionDetails,
  readPaymentOptions,
} from './taxRecords.ts';

/** What an election is for: the part of an award that vests on a day. */
export interface GrantVesting {
  grantId: string;
  /** Such as "2024-03-05". */
  vestDate: string;
}

interface DeliveryChoice extends GrantVesting {
  paymentMethod: string | null;
}

/**
 * Serves two resources with the same address and reader. Their separate names let
 * useOfferedDelivery ask for the general list and the list for a sale independently, each with its
 * own loading and error state.
 */
const cashOptions = ({
  grantId,
  vestDate,
  paymentMethod,
  shareDeliveryMethod,
}: DeliveryChoice & { shareDeliveryMethod?: string | null }) =>
  get(
    prefix.taxElections +
      path`/tax-elections/cash-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}&shareDeliveryMethod=${shareDeliveryMethod}`,
  );

/**
 * The initial values come from running the readers on an empty record, so they have the full shape
 * before a reply arrives: rates run from 0 to 100, and what must be allowed explicitly is not
 * allowed.
 */
export const taxResources = createAppResources({
  TAX_ELECTION_DETAILS: {
    // The bid price is part of the address, so the same vesting at another price is another
    // request.
    request: ({ grantId, vestDate, bidPrice }: GrantVesting & { bidPrice: number }) =>
      get(prefix.election + path`/election/tax-election/${grantId}/${vestDate}/${bidPrice}`),
    read: readElectionDetails,
    initial: readElectionDetails({}),
  },
  TAX_ELECTION_CONFIGURATION: {
    request: ({ grantType }: { grantType: string }) =>
      get(prefix.election + path`/election/tax-election-configuration/${grantType}`),
    read: readConfiguration,
    initial: readConfiguration({}),
  },
  TAX_PAYMENT_OPTIONS: listOf(
    ({ grantId, vestDate }: GrantVesting) =>
      get(prefix.taxElections + path`/tax-elections/tax-payment-options/${grantId}/${vestDate}`),
    readPaymentOptions,
  ),
  SHARE_DELIVERY_OPTIONS: listOf(
    ({ grantId, vestDate, paymentMethod }: DeliveryChoice) =>
      get(
        prefix.taxElections +
          path`/tax-elections/share-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}`,
      ),
    readDeliveryOptions('shareDeliveryMethod'),
  ),
  /** Where the award pays cash, or none of its shares are left. */
  CASH_DELIVERY_OPTIONS: listOf(cashOptions, readDeliveryOptions('cashDeliveryMethod')),
  /** Where the participant has the shares sold. */
  CASH_DELIVERY_SUB_OPTIONS: listOf(cashOptions, readDeliveryOptions('cashDeliveryMethod')),
});

/**
 * useOfferedDelivery passes null to useTaxResource when nothing is to be asked for, and uses
 * useTaxData to read what was offered earlier.
 */
export const { useResource: useTaxResource, useData: useTaxData } = taxResources;

/**
 * Resets the whole set at once, not the records of a single vesting.
 */
export const forgetTaxRecords = () => taxResources.reset();

export interface TaxSubmission extends GrantVesting {
  /**
   * Picks the address in submitElection and is not sent itself. It must agree with the body, which
   * holds the form's fields only where a form was filled in.
   */
  hasForm: boolean;
  body: Readonly<Record<string, unknown>>;
}

/** Hands in an election, with the transfer form that its delivery needs. */
export const submitElection = ({ grantId, vestDate, hasForm, body }: TaxSubmission) =>
  sendRequest(
    put(
      prefix.taxElections +
        (hasForm
          ? path`/tax-elections/tax-election/tax-forms/${grantId}/${vestDate}`
          : path`/tax-elections/tax-election/${grantId}/${vestDate}`),
      body,
    ),
  );
