import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';
import type { OfferingPeriodKey } from './espp-election/esppRecords.ts';
import { esppResources } from './espp-election/esppResources.ts';
import { loadServerTexts } from './frame/sharedResources.ts';
import { taxResources } from './tax-election/taxResources.ts';

type Load = (...names: string[]) => AppThunk<Promise<void>>;

const loadPurchase: Load =
  (way, first = '', offeringPeriodId = '', purchaseDate = '') =>
  async (dispatch, getState) => {
    dispatch(resources.load('CURRENCY_SUMMARY'));
    dispatch(resources.load('PARTICIPANT_SUMMARY'));
    dispatch(esppResources.load('COMPANY_SUMMARY'));
    dispatch(loadServerTexts('notification', 'orderentryagreements'));
    let period: OfferingPeriodKey = { planId: first, offeringPeriodId, purchaseDate };
    if (way === 'byId') {
      const lot = { unitNumber: first };
      await dispatch(esppResources.load('SHARE_DETAIL', lot));
      const { data } = esppResources.select(getState(), 'SHARE_DETAIL', lot);
      if (!data) return;
      period = data;
    }
    dispatch(esppResources.load('ELIGIBLE_OFFERING_PERIOD', period));
    dispatch(esppResources.load('ESPP_ELECTION_DETAILS', period));
    dispatch(esppResources.load('PLAN_CONFIGS', { planId: period.planId }));
  };

const loadTaxes: Load =
  (grantId = '', vestDate = '') =>
  async (dispatch, getState) => {
    dispatch(loadServerTexts('notification'));
    dispatch(resources.load('PARTICIPANT_SUMMARY'));
    await dispatch(resources.load('STOCK_QUOTE'));
    const { hasPrice, stockPrice } = resources.select(getState(), 'STOCK_QUOTE').data;
    if (!hasPrice) return;
    const vesting = { grantId, vestDate, bidPrice: stockPrice };
    await dispatch(taxResources.load('TAX_ELECTION_DETAILS', vesting));
    const { grantType } = taxResources.select(getState(), 'TAX_ELECTION_DETAILS', vesting).data;
    if (grantType) await dispatch(taxResources.load('TAX_ELECTION_CONFIGURATION', { grantType }));
  };

const loads: Readonly<Record<string, Load>> = { espp: loadPurchase, tax: loadTaxes };

/** Asks for what the election at this address begins with, so that it comes while the code of the wizard is loaded. */
export const loadElection =
  (hash: string): AppThunk<unknown> =>
  (dispatch) => {
    const [, , wizard = '', ...names] = hash.split('/').map(decodeURIComponent);
    const load = loads[wizard];
    return load && dispatch(load(...names));
  };
