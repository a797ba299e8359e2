/*
 * Serves the wizard in which a participant changes an ESPP election. The plan, the offering period
 * and the purchase date in the path identify an election, and findElection turns them into the
 * stored record. The GET handlers describe that record, its plan and the ways to distribute
 * shares, or model what a contribution comes to. The PUT handlers write into the same record, so
 * that a later GET shows what was submitted.
 */
import type { EsppChoice } from '../activity/records.ts';
import { preferredRate } from '../core/currencies.ts';
import { dashDate, thisYear, today } from '../dates.ts';
import { bodyMember, bodyText, type EndpointRequest, endpoints, found, optionalText } from '../endpoint.ts';
import { cents, STOCK_PRICE } from '../holdings/amounts.ts';
import { ACCOUNTS } from './accounts.ts';

/**
 * Both PUT handlers and findElection need these three path parameters, so a route that passes its
 * request on to them has to declare all three.
 */
type ElectionPath = EndpointRequest<'planId' | 'offeringPeriodId' | 'purchaseDate'>;

/**
 * The handlers use constants declared further down, such as PLANS and distributionAccounts. That
 * works because they read them only when a request comes, after the module has loaded.
 */
export const esppWizardEndpoints = endpoints({
  'GET espp-elections /espp-elections/eligible-offering-periods/:planId/:offeringPeriodId/:purchaseDate': (
    request,
  ) => {
    const { planId, offeringPeriodId, purchaseDate } = findElection(request).election;
    // The closing dates are counted back from the day of purchase: for the 31st, contributions can
    // change until the 17th and distributions until the 24th. Nothing carries over into the month
    // before, so the purchase has to fall after the 14th.
    const [year, month, day] = purchaseDate;
    return {
      id: { planId, offeringPeriodId, purchaseDate },
      onlineDistributionAllowed: isDistributed(planId),
      eligibilityDate: [thisYear, 1, 1],
      enrollmentStartDate: [thisYear, 1, 1],
      enrollmentEndDate: [year, month, 1],
      startDate: [thisYear, 7, 1],
      endDate: purchaseDate,
      contributionChangesEndDate: [year, month, day - 14],
      distributionChangesEndDate: [year, month, day - 7],
      purchaseDate,
      startPrice: STOCK_PRICE,
    };
  },

  'GET espp-elections /espp-elections/:planId/:offeringPeriodId/:purchaseDate': (request) => {
    // In the answer below, the order of keys matters. What stands before ...choice is a default
    // that the stored choice overrides, and what stands after it cannot be overridden.
    const { election, choice } = findElection(request);
    const { planId, offeringPeriodId, purchaseDate } = election;
    return {
      stopContributionMethod: '',
      distributionCarryForward: choice.enrollCarryForward ?? false,
      ...choice,
      offeringPeriodKeyId: { planId, offeringPeriodId, purchaseDate },
      distributionElectionAllowed: isDistributed(planId),
      contributionElectionChangeAllowed: true,
      stopElectionChangeAllowed: true,
      contributionEnrollmentOpen: false,
      displayNumChangesLeft: true,
      numChangesLeft: 2,
      nameOnCertificate: '',
      confirmationEmail: request.participant.email,
      maxSharesPurchasable: 480,
      rateOfExchange: preferredRate(request.participant),
    };
  },

  'GET espp /espp/plan-configs/:planId': ({ path }) => ({
    minAmountPerPayCheck: 10,
    maxAmountPerPayCheck: 800,
    minPercentPerPayCheck: 1,
    maxPercentPerPayCheck: 15,
    minPercentPerAnnualBase: 1,
    maxPercentPerAnnualBase: 10,
    displayMaxSharesPurchasable: true,
    plan423Allowed: true,
    ...found(PLANS[path('planId')], `plan "${path('planId')}"`),
  }),

  'GET espp-elections /espp-elections/distribution-methods': () => [
    { distributionMethod: 'PW_ACCOUNT', availableAccounts: distributionAccounts },
    { distributionMethod: 'TRANSFER' },
    { distributionMethod: 'DIRECT_REGISTRATION' },
    { distributionMethod: 'CERTIFICATE' },
    {
      distributionMethod: 'QUICK_SALE',
      cashDistributionMethods: [
        { cashDistributionMethod: 'PW_ACCOUNT', availableAccounts: distributionAccounts },
        { cashDistributionMethod: 'CHECK' },
        { cashDistributionMethod: 'US_WIRE' },
        { cashDistributionMethod: 'INT_WIRE' },
        { cashDistributionMethod: 'ACH' },
        { cashDistributionMethod: 'PAYROLL' },
      ],
    },
  ],

  'GET espp-elections /espp-elections/modeling/:planId/:offeringPeriodId/:purchaseDate': ({
    participant,
    query,
  }) => {
    // ENROLL_AT_MAX takes 10 percent, whatever amount the query has; for other types, the amount
    // is read as a percentage.
    const percent =
      query.get('electionType') === 'ENROLL_AT_MAX' ? 10 : Number(query.get('enrollmentAmount'));
    // The base of one paycheck is 96_000 / 24 = 4_000, so 10 percent gives 400, and 4_800 over the
    // 12 paychecks of the total.
    const perPaycheck = cents((96_000 / 24) * (percent / 100));
    // Local values are divided by the rate: at a rate of 2, a contribution of 400 is shown as 200.
    // The total is divided before it is rounded, so it can differ slightly from 12 times the
    // rounded local paycheck.
    const rate = preferredRate(participant);
    return {
      payCheckContValue: perPaycheck,
      totalContValue: cents(perPaycheck * 12),
      payCheckContLocalValue: cents(perPaycheck / rate),
      totalContLocalValue: cents((perPaycheck * 12) / rate),
    };
  },

  'PUT espp-elections /espp-elections/:planId/:offeringPeriodId/:purchaseDate/contribution':
    electContribution,
  'PUT espp-elections /espp-elections/:planId/:offeringPeriodId/:purchaseDate/contribution-distribution':
    electBoth,
});

/** Plans of each kind: with several ways to stop, with one, and with none. */
const PLANS: Readonly<Record<string, object>> = {
  ESPP1: {
    allowedContributionTypes: ['PERCENT', 'AMOUNT'],
    allowedStopMethods: ['STOP_AND_HOLD', 'STOP_AND_REFUND', 'WITHDRAW_AND_REFUND'],
    contributionChangeMethod: 'INCREASE_AND_DECREASE',
    contEnrollmentMethod: 'CARRY_FORWARD',
    modelingEnabled: false,
  },
  /** Shows what a contribution comes to. */
  ESPP2: {
    allowedContributionTypes: ['ENROLL_AT_MAX', 'PERCENT_ANNUAL_BASE'],
    allowedStopMethods: ['STOP_AND_HOLD'],
    contributionChangeMethod: 'INCREASE_AND_DECREASE',
    contEnrollmentMethod: 'ENROLL_CARRY_FORWARD_WITH_NOTIFICATION',
    modelingEnabled: true,
  },
  /** Takes amounts that grow, for one period at a time. */
  ESPP3: {
    allowedContributionTypes: ['AMOUNT'],
    allowedStopMethods: [],
    contributionChangeMethod: 'INCREASE',
    contEnrollmentMethod: 'ENROLL',
    modelingEnabled: false,
  },
};

/** Whether participants of a plan say where their shares go. */
const isDistributed = (planId: string) => planId === 'ESPP1';

/**
 * The primary account, the second in the list, is the one selected by default.
 */
const distributionAccounts = ACCOUNTS.map(({ accountNumber, primaryAccount }) => ({
  accountNumber,
  defaultSelection: primaryAccount,
}));

/**
 * Hands out the stored record and not a copy, which the PUT handlers rely on: what they assign to
 * its election and choice stays with the participant.
 */
function findElection({ participant, path }: ElectionPath) {
  // The date is compared as text, so the path has to spell it just as dashDate does.
  const key = [path('planId'), path('offeringPeriodId'), path('purchaseDate')].join('/');
  return found(
    participant.esppElections.find(
      ({ election }) =>
        [election.planId, election.offeringPeriodId, dashDate(election.purchaseDate)].join('/') === key,
    ),
    `election "${key}"`,
  );
}

/** Keeps the submitted contribution: the wizard's next start and the activity lists show it. */
function electContribution(request: ElectionPath): void {
  const { body } = request;
  const { election, choice } = findElection(request);
  // The stored object is changed in place, since a new one would not reach the participant. All
  // four fields are written each time, so a stop method chosen earlier does not outlast a
  // submission without one. The distribution fields are left as they were.
  Object.assign(choice, {
    electionType: optionalText(body, 'electionType'),
    enrollmentAmount: Number(bodyText(body, 'enrollmentAmount')),
    stopContributionMethod: optionalText(body, 'stopContributionMethod'),
    enrollCarryForward: bodyMember(body, 'enrollCarryForward') === true,
  } satisfies EsppChoice);
  // Besides the dates, the election takes on the code of this way of entry, whatever code it had
  // before.
  Object.assign(election, { electionDate: today(), entryDate: today(), environmentCode: MOBILE });
}

/**
 * The contribution is stored first, and the distribution is then added to the same choice. Both
 * this and electContribution have to remain function declarations: they are handed to endpoints
 * while the module loads, and a const this far down could not be read by then.
 */
function electBoth(request: ElectionPath): void {
  electContribution(request);
  Object.assign(findElection(request).choice, {
    distributionMethod: optionalText(request.body, 'distributionMethod'),
    cashDistributionMethod: optionalText(request.body, 'cashDistributionMethod'),
    accountNumber: optionalText(request.body, 'accountNumber'),
  } satisfies EsppChoice);
}

/** The code of the way by which an election came. */
const MOBILE = 3331;
