/*
 * Starts the requests of an election from its address alone, before its wizard is there to ask for
 * them. The first part of the address picks the loader, and the others become its arguments in
 * their order. What needs no earlier answer is asked for at once; a loader waits only where a
 * reply holds the key of the next request.
 */
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { readWizardLink } from '#core/wizards/wizardLinks.ts';
import type { OfferingPeriodKey } from './espp-election/esppRecords.ts';
import { esppResources } from './espp-election/esppResources.ts';
import { loadServerTexts } from './frame/sharedResources.ts';
import { taxResources } from './tax-election/taxResources.ts';

type Load = (...names: string[]) => AppThunk<Promise<void>>;

const loadPeriod =
  (period: OfferingPeriodKey): AppThunk<void> =>
  (dispatch) => {
    dispatch(esppResources.loadAhead('ELIGIBLE_OFFERING_PERIOD', period));
    dispatch(esppResources.loadAhead('ESPP_ELECTION_DETAILS', period));
    dispatch(esppResources.loadAhead('PLAN_CONFIGS', { planId: period.planId }));
  };

/**
 * With 'byId' the second name is the number of a lot, whose record names the period. With another
 * way, the names are the plan, the period and the purchase date themselves.
 */
const loadPurchase: Load =
  (way, first = '', offeringPeriodId = '', purchaseDate = '') =>
  async (dispatch, getState) => {
    dispatch(resources.loadAhead('CURRENCY_SUMMARY'));
    dispatch(resources.loadAhead('PARTICIPANT_SUMMARY'));
    dispatch(esppResources.loadAhead('COMPANY_SUMMARY'));
    const loadTexts = () => dispatch(loadServerTexts('notification', 'orderentryagreements'));
    if (way === 'byId') {
      const lot = { unitNumber: first };
      const lotCame = dispatch(esppResources.loadAhead('SHARE_DETAIL', lot));
      // The texts are asked for before the wait, so a slow lot does not hold them up.
      loadTexts();
      await lotCame;
      const period = esppResources.select(getState(), 'SHARE_DETAIL', lot).data;
      if (period) dispatch(loadPeriod(period));
    } else {
      dispatch(loadPeriod({ planId: first, offeringPeriodId, purchaseDate }));
      loadTexts();
    }
  };

const loadTaxes: Load =
  (grantId = '', vestDate = '') =>
  async (dispatch, getState) => {
    dispatch(loadServerTexts('notification'));
    const quoteCame = dispatch(resources.loadAhead('STOCK_QUOTE'));
    dispatch(resources.loadAhead('PARTICIPANT_SUMMARY'));
    // The price is part of the key of the tax details, so they can't be asked for earlier.
    await quoteCame;
    const { hasPrice, stockPrice } = resources.select(getState(), 'STOCK_QUOTE').data;
    // Without a price the vesting can't be valued, and neither details nor configuration are asked
    // for.
    if (!hasPrice) return;
    const vesting = { grantId, vestDate, bidPrice: stockPrice };
    await dispatch(taxResources.loadAhead('TAX_ELECTION_DETAILS', vesting));
    const { grantType } = taxResources.select(getState(), 'TAX_ELECTION_DETAILS', vesting).data;
    if (grantType) await dispatch(taxResources.loadAhead('TAX_ELECTION_CONFIGURATION', { grantType }));
  };

const loads: Readonly<Record<string, Load>> = { espp: loadPurchase, tax: loadTaxes };

/** Asks for what the election at this address begins with, so that it comes while the code of the wizard is loaded. */
export const loadElection =
  (hash: string): AppThunk<unknown> =>
  (dispatch) => {
    const [wizard = '', ...names] = readWizardLink(hash);
    // An address of another wizard finds no loader, and nothing is dispatched.
    const load = loads[wizard];
    return load && dispatch(load(...names));
  };
