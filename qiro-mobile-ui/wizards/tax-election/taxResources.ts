import { encodePath as path } from '#core/general/encodePath.ts';
import { get, put } from '#core/general/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/general/services.ts';
import { createAppResources, sendRequest } from '#core/store/resources.ts';

/** What an election is for: the part of an award that vests on a day. */
export interface GrantVesting {
  grantId: string;
  /** Such as "2024-03-05". */
  vestDate: string;
}

interface DeliveryChoice extends GrantVesting {
  paymentMethod?: string | null;
  deliveryMethod?: string | null;
}

const read = (reply: unknown) => reply;

const deliveryOptions = {
  request: ({ grantId, vestDate, paymentMethod, deliveryMethod }: DeliveryChoice) =>
    get(
      prefix.taxElections +
        path`/tax-elections/cash-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}&shareDeliveryMethod=${deliveryMethod}`,
    ),
  read,
};

export const { useResource: useTaxResource } = createAppResources({
  TAX_ELECTION_DETAILS: {
    request: ({ grantId, vestDate, bidPrice }: GrantVesting & { bidPrice: number }) =>
      get(prefix.election + path`/election/tax-election/${grantId}/${vestDate}/${bidPrice}`),
    read,
  },
  TAX_ELECTION_CONFIGURATION: {
    request: ({ grantType }: { grantType: string }) =>
      get(prefix.election + path`/election/tax-election-configuration/${grantType}`),
    read,
  },
  TAX_PAYMENT_OPTIONS: {
    request: ({ grantId, vestDate }: GrantVesting) =>
      get(prefix.taxElections + path`/tax-elections/tax-payment-options/${grantId}/${vestDate}`),
    read,
  },
  CASH_DELIVERY_OPTIONS: deliveryOptions,
  CASH_DELIVERY_SUB_OPTIONS: deliveryOptions,
  SHARE_DELIVERY_OPTIONS: {
    request: ({ grantId, vestDate, paymentMethod }: DeliveryChoice) =>
      get(
        prefix.taxElections +
          path`/tax-elections/share-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}`,
      ),
    read,
  },
});

/** Hands in an election, with the transfer form that its delivery needs. */
export const submitElection = ({ grantId, vestDate }: GrantVesting, hasForm: boolean, body: unknown) =>
  sendRequest(
    put(
      prefix.taxElections +
        (hasForm
          ? path`/tax-elections/tax-election/tax-forms/${grantId}/${vestDate}`
          : path`/tax-elections/tax-election/${grantId}/${vestDate}`),
      body,
    ),
  );
