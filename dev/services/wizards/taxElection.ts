/*
 * Mock replies for the wizard in which a participant chooses how the taxes of a vest are paid and
 * how the rest is delivered. The option lists depend on each other: share delivery is offered
 * unless the award pays cash or the query says SELL_ALL, and cash delivery is offered where share
 * delivery is not, or where SELL_REMAINING is chosen. Both PUT endpoints store the submitted
 * choice in the participant's tax election, from which the election endpoint reads it again.
 */
import { taxMethodCodes } from '../activity/elections.ts';
import type { TaxChoice } from '../activity/records.ts';
import { dashDate, thisYear, today } from '../dates.ts';
import { bodyMember, type EndpointRequest, endpoints, found, optionalText } from '../endpoint.ts';
import { STOCK_PRICE } from '../holdings/amounts.ts';
import { findAward } from '../holdings/endpoints.ts';
import { ACCOUNTS } from './accounts.ts';

/**
 * Names just the two path parameters that the helpers read, so the election endpoint, whose path
 * also has a stock price, can pass its request to them too.
 */
type ElectionPath = EndpointRequest<'grantId' | 'vestDate'>;

/**
 * The arrow functions in this table use constants declared further down, which works because they
 * run after the module has loaded. `elect` is handed over while the table is built, so it has to
 * stay a hoisted function declaration.
 */
export const taxWizardEndpoints = endpoints({
  'GET election /election/tax-election/:grantId/:vestDate/:stockPrice': (request) => {
    const taxElection = findElection(request);
    const { election, choice } = taxElection;
    const { award, coming } = findAward(request.participant, election.awardNumberEncrypted);
    // The code is taken out under its own name because the reply sends it as taxPaymentCode, while
    // taxPaymentMethod there carries the method as the participant chose it.
    const { taxPaymentMethod, ...deliveryCodes } = taxMethodCodes(taxElection);
    // The quantity comes from the coming vest whose dashed date equals the one in the path, and is
    // undefined where none matches. The unit price is STOCK_PRICE, whatever price the path names.
    return {
      grantType: award.product,
      awardNumber: election.awardNumber,
      awardDate: election.awardDate,
      vestDate: election.vestDate,
      planCode: award.planCode,
      vestedQuantity: coming.find(({ vestDate }) => dashDate(vestDate) === request.path('vestDate'))
        ?.quantity,
      unitPrice: STOCK_PRICE,
      electionEndDate: [thisYear + 1, 1, 15],
      taxPaymentCode: taxPaymentMethod,
      ...deliveryCodes,
      taxPaymentMethod: choice.taxPaymentMethod,
      carryForward: choice.carryForward ?? false,
      vestUnitReferenceNumber: '77020015',
    };
  },

  'GET election /election/tax-election-configuration/:grantType': ({ path }) => ({
    grantType: path('grantType'),
    // The services spell it so.
    witholdingAllowed: true,
    currentFederalTax: 25,
    currentStateTax: 0,
    minFederalTax: 22,
    maxFederalTax: 37,
    minStateTax: 0,
    maxStateTax: 12,
    carryForwardAllowed: !isCash(path('grantType')),
    blackoutDefaultTaxPaymentMethod: 'WITHHOLD',
  }),

  'GET tax-elections /tax-elections/tax-payment-options/:grantId/:vestDate': (request) =>
    ['WITHHOLD', 'PAYROLL', ...(paysCash(request) ? [] : ['SELL_TO_COVER', 'CASH', 'SELL_ALL'])].map(
      (taxPaymentMethod) => ({ taxPaymentMethod, defaultSelection: taxPaymentMethod === 'WITHHOLD' }),
    ),

  'GET tax-elections /tax-elections/share-delivery-options/:grantId/:vestDate': (request) =>
    deliversShares(request)
      ? [
          shareDelivery('PW_ACCOUNT', { defaultSelection: true, ...ACCOUNT_CHOICE }),
          shareDelivery('TRANSFER'),
          shareDelivery('DIRECT_REGISTRATION_SYSTEM', { disabled: true }),
          shareDelivery('SELL_REMAINING', { cashDeliveryMethodRequired: true }),
        ]
      : [],

  'GET tax-elections /tax-elections/cash-delivery-options/:grantId/:vestDate': (request) =>
    deliversShares(request) && request.query.get('shareDeliveryMethod') !== 'SELL_REMAINING'
      ? []
      : [
          cashDelivery('PW_ACCOUNT', { defaultSelection: true, ...ACCOUNT_CHOICE }),
          cashDelivery('CHECK'),
          cashDelivery('US_WIRE'),
          cashDelivery('INT_WIRE'),
          cashDelivery('ACH_TRANSFER'),
          cashDelivery('PAYROLL', { disabled: true }),
        ],

  'PUT tax-elections /tax-elections/tax-election/:grantId/:vestDate': elect,
  'PUT tax-elections /tax-elections/tax-election/tax-forms/:grantId/:vestDate': elect,
});

const isCash = (grantType: string) => grantType.endsWith('_CASH');

/**
 * Tests the award's product, the same value that the election reply sends as grantType, so the
 * options agree with the carryForwardAllowed that the configuration gives for that type.
 */
const paysCash = ({ participant, path }: ElectionPath) =>
  isCash(findAward(participant, path('grantId')).award.product);

/** No shares are left to deliver when all are sold for the taxes. */
const deliversShares = (request: ElectionPath) =>
  !paysCash(request) && request.query.get('taxPaymentMethod') !== 'SELL_ALL';

const ACCOUNT_CHOICE = { accountSelectionRequired: true, availableAccounts: ACCOUNTS };

const option = {
  defaultSelection: false,
  disabled: false,
  accountSelectionRequired: false,
  availableAccounts: [],
};

/**
 * The members are spread last so that they override the defaults: SELL_REMAINING turns
 * cashDeliveryMethodRequired from false to true, and PW_ACCOUNT replaces the empty account list.
 */
const shareDelivery = (shareDeliveryMethod: string, members = {}) => ({
  shareDeliveryMethod,
  ...option,
  cashDeliveryMethodRequired: false,
  ...members,
});

const cashDelivery = (cashDeliveryMethod: string, members = {}) => ({
  cashDeliveryMethod,
  ...option,
  ...members,
});

/**
 * Grant and vest date must both match, since one grant can have an election for each of its vests.
 */
const findElection = ({ participant, path }: ElectionPath) =>
  found(
    participant.taxElections.find(
      ({ election }) =>
        election.awardNumberEncrypted === path('grantId') && dashDate(election.vestDate) === path('vestDate'),
    ),
    `tax election of "${path('grantId')}" on ${path('vestDate')}`,
  );

/** Keeps the submitted methods: the wizard's next start and the activity lists show them. */
function elect(request: ElectionPath): void {
  const { body } = request;
  // The choice is replaced as a whole, so nothing of an earlier one survives. Only a literal true
  // carries forward; the text "true" counts as false.
  findElection(request).choice = {
    taxPaymentMethod: optionalText(body, 'taxPaymentMethod'),
    shareDeliveryMethod: optionalText(body, 'shareDeliveryMethod'),
    cashDeliveryMethod: optionalText(body, 'cashDeliveryMethod'),
    carryForward: bodyMember(body, 'carryForward') === true,
    actionDate: today(),
  } satisfies TaxChoice;
}
