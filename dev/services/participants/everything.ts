/*
 * Builds one large participant record for the services to answer from, with award, share and
 * election builders completing what each call leaves out. Its parts refer to each other by value:
 * a tax election names its award by id in `awardNumberEncrypted` and repeats the grant date as
 * `awardDate`, and OP-7710 links to OP-7711. A changed id or grant date must therefore change in
 * each of these places. Being a function, it gives every caller new lists, so a cancelled order
 * stays with one participant. The larger variants, `extreme` and `restricted`, start from this
 * record and replace parts of it.
 */
import { esppElection, taxElection } from '../activity/records.ts';
import { thisYear } from '../dates.ts';
import { regularReader } from '../education/learner.ts';
import { sampleForms } from '../forms/formsOnFile.ts';
import { STOCK_PRICE } from '../holdings/amounts.ts';
import { performanceCash, restrictedCash } from '../holdings/cashAwards.ts';
import { options, sar } from '../holdings/exercisableAwards.ts';
import { awardShares, esppShares } from '../holdings/shares.ts';
import { performance, restricted } from '../holdings/stockAwards.ts';
import type { Participant } from '../participant.ts';
import { unrestricted } from '../transaction/rules.ts';
import { sampleOrders } from './orders.ts';

/**
 * Dates are [year, month, day] with months counted from 1, and their years are relative to
 * `thisYear`, so the sample doesn't age. The completed elections have their vest or purchase date
 * in this year or an earlier one, which puts them in the past on whatever day the program runs.
 * With `thisYear` at 2026, the election for RC-3301 vested on [2025, 1, 31] and was made on [2024,
 * 12, 18]. A date in `thisYear` itself would lie ahead or behind depending on the day.
 */
const lastYear = thisYear - 1;
/**
 * Elections that are still open take their vest or purchase date from here, so they lie ahead even
 * on the last day of December. Vest dates keep the month and day of the grant: RA-20311, granted
 * on [thisYear - 3, 9, 15], vests on [nextYear, 9, 15]. Two of the ESPP elections share the
 * purchase date [nextYear, 6, 30], so the date alone doesn't tell them apart; the offering period
 * and the event type do.
 */
const nextYear = thisYear + 1;

/** Somebody who has at least one record of every kind and status. */
export const everything = (): Participant => ({
  profile: {
    fullName: 'Maya Lindqvist',
    ticker: 'ALDM',
    preferredCurrency: 'USD',
    terminationDate: '',
    ajcaFedTaxRate: 37,
  },
  email: 'maya.lindqvist@aldermoor.example',
  companyName: 'Aldermoor Group',
  // Fractional shares, the four transfer forms of tax elections, the forms of both kinds in the forms page, and the
  // election of a deposit sweep with a W-9.
  settings: [4822, 4874, 4876, 4877, 4878, 4895, 4896, 3090],
  forms: sampleForms(),
  learner: regularReader(),
  stockQuote: { stockPrice: STOCK_PRICE, currencyCode: 'USD' },
  startModel: true,
  transactions: unrestricted,
  awards: {
    restricted: [
      restricted({
        id: 'RA/4t+9wQ2xLd0vB7mZk==',
        grantDate: [thisYear - 4, 3, 5],
        granted: 1200,
        vested: 900,
        hasRestrictions: true,
        isRetirementEligible: true,
      }),
      restricted({
        id: 'RA-20311',
        grantDate: [thisYear - 3, 9, 15],
        granted: 640,
        vested: 320,
        cancelled: 40,
      }),
      restricted({
        id: 'RA-20874',
        grantDate: [lastYear, 11, 2],
        granted: 500,
        status: 'ACTION_REQUESTED',
      }),
    ],
    options: [
      options({
        id: 'OP-7710',
        grantDate: [thisYear - 6, 2, 20],
        granted: 2000,
        vested: 2000,
        exercised: 750,
        grantPrice: 21.4,
        linkId: 'OP-7711',
      }),
      options({
        id: 'OP-7711',
        grantDate: [thisYear - 6, 2, 20],
        granted: 400,
        vested: 400,
        grantPrice: 21.4,
      }),
      options({
        id: 'b0R+Ue7/OPx1yQ3nTg==',
        grantDate: [thisYear - 2, 5, 12],
        granted: 1500,
        vested: 500,
        grantPrice: 47.85,
        hasRestrictions: true,
      }),
      // Under water: today's price lies below the grant price.
      options({ id: 'OP-9034', grantDate: [lastYear, 5, 12], granted: 800, grantPrice: 58.1 }),
    ],
    SAR: [
      sar({
        id: 'SA-1182',
        grantDate: [thisYear - 5, 4, 1],
        granted: 900,
        vested: 900,
        exercised: 300,
        grantPrice: 30.125,
      }),
      sar({ id: 'SA-1420', grantDate: [thisYear - 2, 4, 1], granted: 600, vested: 200, grantPrice: 44 }),
    ],
    'restricted-cash': [
      restrictedCash({ id: 'RC-3301', grantDate: [thisYear - 3, 1, 31], granted: 30000, vested: 10000 }),
      restrictedCash({ id: 'RC-3377', grantDate: [lastYear, 1, 31], granted: 12500, status: 'PENDING' }),
    ],
    performance: [
      performance({
        id: 'PS-5108',
        grantDate: [thisYear - 3, 3, 5],
        granted: 1000,
        vested: 400,
        multiplier: 1.25,
        hasPotential: true,
      }),
      performance({
        id: 'PS-5260',
        grantDate: [thisYear - 2, 3, 5],
        granted: 750,
        // The services send -1 for what is not known yet.
        odd: { unitsAttained: -1 },
      }),
    ],
    'performance-cash': [
      performanceCash({
        id: 'PC-6005',
        grantDate: [thisYear - 3, 3, 5],
        granted: 45000,
        vested: 15000,
        hasPotential: true,
      }),
      performanceCash({ id: 'PC-6041', grantDate: [lastYear, 3, 5], granted: 20000 }),
    ],
  },
  shares: [
    esppShares({
      id: 'S1',
      unitNumber: '880012',
      acquired: [thisYear - 3, 6, 30],
      shares: 61.375,
      price: 33.2,
    }),
    esppShares({
      id: 'S2',
      unitNumber: '880419',
      acquired: [thisYear - 2, 12, 31],
      shares: 58,
      price: 38.91,
    }),
    // Bought above today's price: a loss.
    esppShares({
      id: 'S3',
      unitNumber: '881007',
      acquired: [lastYear, 6, 30],
      shares: 44.5,
      price: 55.02,
      unavailable: 44.5,
      hasRestrictions: true,
    }),
    // Some services send numbers for names.
    awardShares({ id: 'S4', unitNumber: 902215, acquired: [thisYear - 3, 3, 5], shares: 210, price: 38.2 }),
    awardShares({
      id: 'S5',
      unitNumber: 'U9/02+7kQe3w==',
      acquired: [lastYear, 3, 5],
      shares: 210,
      price: 47.16,
      source: 'Performance Stock Award',
      hasRestrictions: true,
    }),
  ],
  otherHoldings: [
    { id: 'O1', source: 'homepage.availablebalance', amount: 1840.22 },
    { id: 'O2', source: 'homepage.moneymarketfund', amount: 12650 },
    { id: 'O3', source: 'homepage.otherassets homepage.tradedatebalance', amount: -35.6 },
  ],
  activityTypes: ['ORDERS', 'PARTICIPANT_ESPP_ELECTIONS', 'TAX_PAYMENT_ELECTIONS', 'CASH_DISBURSEMENTS'],
  catIdentifier: { identifierType: 'SSN', identifier: '123456789', country: 'UNITED STATES' },
  orders: sampleOrders(),
  cashDisbursements: [
    {
      referenceNumber: '55120081',
      entryDate: [lastYear, 12, 11],
      processDate: null,
      status: ' Pending ',
      enteredUser: 'Mobile',
      requestedCash: 1500,
      proceedsMethod: '3088',
      paymentMethodCode: 'ACH',
    },
    {
      referenceNumber: 55120064,
      entryDate: [lastYear, 12, 3],
      processDate: [lastYear, 12, 5],
      status: 'Pending',
      enteredUser: 'Internet',
      proceedsMethod: '1292',
      paymentMethodCode: 'CHK',
    },
    {
      referenceNumber: '55109930',
      entryDate: [lastYear, 8, 21],
      processDate: [lastYear, 8, 22],
      status: 'Disbursed',
      enteredUser: 'Internet',
      requestedCash: 4250.75,
      proceedsMethod: '1293',
      paymentMethodCode: 'WIR',
    },
    {
      referenceNumber: '55098114',
      entryDate: [lastYear, 4, 2],
      processDate: [lastYear, 4, 2],
      status: 'Cancel',
      enteredUser: 'CSR',
      requestedCash: -1,
      proceedsMethod: '1294',
      paymentMethodCode: 'WIR',
    },
  ],
  esppElections: [
    esppElection({ purchaseDate: [nextYear, 6, 30] }),
    // A plan that models contributions before they are elected.
    esppElection({
      planId: 'ESPP2',
      offeringPeriodId: '1',
      purchaseDate: [nextYear, 12, 31],
      grantNumber: 'ESPP2-1',
      choice: { electionType: 'PERCENT_ANNUAL_BASE', enrollmentAmount: 5 },
    }),
    // One that takes amounts, which can only grow.
    esppElection({
      planId: 'ESPP3',
      offeringPeriodId: '1',
      purchaseDate: [nextYear, 9, 30],
      grantNumber: 'ESPP3-1',
      choice: { electionType: 'AMOUNT', enrollmentAmount: 100 },
    }),
    esppElection({
      purchaseDate: [nextYear, 6, 30],
      offeringPeriodId: '8',
      eventType: 'activity.espp.eventype.distribution',
      electionMade: 'common.sharedistribution',
      environmentCode: undefined,
      choice: { distributionMethod: 'QUICK_SALE', cashDistributionMethod: 'ACH' },
    }),
    esppElection({
      purchaseDate: [lastYear, 6, 30],
      offeringPeriodId: '5',
      entryDate: [thisYear - 2, 12, 2],
      electionDate: [thisYear - 2, 12, 2],
      electionStatus: 'Complete',
      eventType: 'activity.espp.eventype.distribution',
      electionMade: 'common.sharedistribution',
      referenceNumber: '30398001',
      grantNumber: 'ESPP1-5',
      choice: { distributionMethod: 'TRANSFER' },
      transactions: [
        {
          referenceNumber: '30398001',
          planType: 'ESPP',
          settlementType: 'Cash',
          entryDate: [lastYear, 7, 1],
          quantity: 44.5,
          transactionType: 'ZEDUZEDIR',
          executionPrice: 54.9,
          taxPaymentMethod: '0',
          proceedsMethod: 'Check',
          totalSharesDelivered: 0,
        },
        {
          referenceNumber: '30398002',
          planType: 'ESPP',
          settlementType: 'Cash',
          entryDate: [lastYear, 7, 2],
          quantity: 10,
          transactionType: 'SALE',
          executionPrice: 55.1,
          taxPaymentMethod: '0',
          proceedsMethod: 'Check',
          totalSharesDelivered: 0,
        },
      ],
    }),
    esppElection({
      purchaseDate: [thisYear - 2, 12, 31],
      offeringPeriodId: '4',
      entryDate: [thisYear - 2, 6, 3],
      electionDate: [thisYear - 2, 6, 3],
      electionStatus: 'Complete',
      grantNumber: 'ESPP1-4',
      choice: { electionType: 'AMOUNT', enrollmentAmount: 250 },
    }),
  ],
  taxElections: [
    taxElection({
      awardNumberEncrypted: 'RA/4t+9wQ2xLd0vB7mZk==',
      vestDate: [nextYear, 3, 5],
      awardDate: [thisYear - 4, 3, 5],
      choice: {
        taxPaymentMethod: 'WITHHOLD',
        shareDeliveryMethod: 'PW_ACCOUNT',
        actionDate: [lastYear, 11, 20],
      },
    }),
    taxElection({
      awardNumberEncrypted: 'RA-20311',
      vestDate: [nextYear, 9, 15],
      awardDate: [thisYear - 3, 9, 15],
    }),
    taxElection({
      awardNumberEncrypted: 'PC-6005',
      vestDate: [nextYear, 3, 5],
      awardDate: [thisYear - 3, 3, 5],
      eventType: 'activity.taxpaymentelections.eventtype.pca',
    }),
    taxElection({
      awardNumberEncrypted: 'RA/4t+9wQ2xLd0vB7mZk==',
      vestDate: [lastYear, 3, 5],
      awardDate: [thisYear - 4, 3, 5],
      electionStatus: 'Complete',
      choice: {
        taxPaymentMethod: 'SELL_TO_COVER',
        shareDeliveryMethod: 'SELL_REMAINING',
        cashDeliveryMethod: 'CHECK',
        actionDate: [lastYear, 2, 11],
      },
      transactions: [
        {
          referenceNumber: '30377120',
          planType: 'RSA',
          settlementType: 'Shares',
          entryDate: [lastYear, 3, 5],
          quantity: 90,
          transactionType: 'TAX',
          executionPrice: 47.16,
          taxPaymentMethod: '1284',
          proceedsMethod: '1292',
          totalSharesDelivered: 0,
        },
        {
          referenceNumber: '30377121',
          planType: 'RSA',
          settlementType: 'Shares',
          entryDate: [lastYear, 3, 6],
          quantity: 210,
          transactionType: 'SELL REM',
          executionPrice: 47.3,
          taxPaymentMethod: '1284',
          proceedsMethod: '1292',
          totalSharesDelivered: 0,
        },
      ],
    }),
    taxElection({
      awardNumberEncrypted: 'PS-5108',
      vestDate: [lastYear, 3, 5],
      awardDate: [thisYear - 3, 3, 5],
      eventType: 'activity.taxpaymentelections.eventtype.pa',
      electionStatus: 'Complete',
      choice: { taxPaymentMethod: 'PAYROLL', actionDate: [thisYear - 2, 12, 18] },
    }),
    taxElection({
      awardNumberEncrypted: 'RC-3301',
      vestDate: [lastYear, 1, 31],
      awardDate: [thisYear - 3, 1, 31],
      eventType: 'activity.taxpaymentelections.eventtype.rca',
      electionStatus: 'Complete',
      choice: { taxPaymentMethod: 'PAYROLL', actionDate: [thisYear - 2, 12, 18] },
    }),
  ],
});
