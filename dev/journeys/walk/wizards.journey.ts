/*
 * Walks the wizards for purchase elections, grant agreements and tax elections, each step from its
 * own address. Unlike in the walk of the transaction wizard, a step in the middle is opened
 * directly, so an entry names only the taps between that step and the screen it wants. `wizards`
 * builds an address from the name of a step, and `walkThrough` puts the folder of the release line
 * in front of it and makes the tests.
 */
import { preparePhones } from '../openPhone.ts';
import { tap } from '../pages/tap.ts';
import { readAndSign, wizards } from '../pages/wizards.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

/**
 * Each takes the name of a step and gives an address. The steps asked of `modelledPurchase` end in
 * `-model`, those of `purchase` do not.
 */
const { purchase, modelledPurchase, taxes, agreement } = wizards;

// An `open` is a function of the page: `tap('Done')` makes one, while `readAndSign` is one already
// and so is passed without a call. For 'where the cash of a sale goes' the taps run 'Sell Shares',
// 'Accept', 'Wire' from the distribution step.
walkThrough([
  { name: 'the start of a purchase election', at: purchase('start'), shows: 'Election Details' },
  { name: 'a contribution', at: purchase('contribution-election'), shows: 'per paycheck' },
  {
    name: 'how to stop a contribution',
    at: purchase('contribution-election'),
    open: tap('Discontinue'),
    shows: 'Withdraw and Refund',
  },
  {
    name: 'the details of an election',
    at: purchase('contribution-election'),
    // Has no `first()`, so this step must hold exactly one info picture, or the click fails.
    open: (page) => page.getByAltText('info').click(),
    shows: 'Election Details',
  },
  {
    name: 'where purchased shares go',
    at: purchase('distribution-election'),
    open: tap('Retain Shares'),
    shows: 'Direct Registration',
  },
  {
    name: 'what a sale of all shares means',
    at: purchase('distribution-election'),
    open: tap('Sell Shares'),
    shows: 'Accept',
  },
  {
    name: 'where the cash of a sale goes',
    at: purchase('distribution-election'),
    open: tap('Sell Shares', 'Accept', 'Wire'),
    shows: 'Check (U.S. Currency Only)',
  },
  { name: 'the summary of a purchase election', at: purchase('summary'), shows: 'Offering Period' },
  {
    name: 'the end of a purchase election',
    at: purchase('summary'),
    open: tap('Done'),
    shows: 'successfully',
  },

  {
    name: 'a modelled contribution',
    at: modelledPurchase('contribution-election-model'),
    shows: 'View Model',
  },
  {
    name: 'what a contribution comes to',
    at: modelledPurchase('contribution-election-model'),
    open: tap('View Model', 'Show more'),
    shows: 'Maximum',
  },
  { name: 'the summary of a modelled election', at: modelledPurchase('summary-model'), shows: 'USD: ' },

  { name: 'the agreement of a grant', at: agreement('start'), shows: 'Sign' },
  { name: 'whether to accept a grant', at: agreement('start'), open: readAndSign, shows: 'Yes, confirm' },
  { name: 'whether to decline a grant', at: agreement('start'), open: tap('Decline'), shows: 'Yes, confirm' },
  {
    name: 'a declined grant',
    at: agreement('start'),
    open: tap('Decline', 'Yes, confirm'),
    shows: 'Communication declined',
  },

  { name: 'the start of a tax election', at: taxes('start'), shows: 'Get Started' },
  { name: 'how to pay taxes', at: taxes('tax-payment-method'), shows: 'Sell to Cover' },
  { name: 'where proceeds go', at: taxes('proceeds-method'), open: tap('Sell Remaining'), shows: 'Check' },
  {
    name: 'the accounts for a deposit',
    at: taxes('proceeds-method'),
    open: tap('KF 10'),
    shows: 'KF 22',
  },
  {
    name: 'the form of a tax election',
    at: taxes('proceeds-method'),
    open: tap('Sell Remaining', 'U.S. ACH', 'Next'),
    shows: 'Phone Number',
  },
  { name: 'the summary of a tax election', at: taxes('verify'), shows: 'Submit' },
  { name: 'the end of a tax election', at: taxes('verify'), open: tap('Submit'), shows: 'Done' },
]);
