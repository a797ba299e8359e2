import { joinRecords, readNumber, readText } from '@zek/responsive-common-ui/resources';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { line } from '#line';
import { useServerTexts, useSharedResource } from '../frame/sharedResources.ts';
import { FORM_SETTINGS } from './methods.ts';
import { type GrantVesting, useTaxResource } from './taxResources.ts';

/** What the services say of the vesting and of what its company allows. */
export function useTaxRecords(vesting: GrantVesting) {
  const dispatch = useAppDispatch();
  const serverTexts = useServerTexts('notification');
  const quote = useResource('STOCK_QUOTE');
  const settings = useSharedResource('PLATFORM_SETTINGS', { codes: FORM_SETTINGS });
  const participant = useResource('PARTICIPANT_SUMMARY');

  // The vesting is valued at the share price. Without one, nothing is known of it.
  const { stockPrice, hasPrice } = quote.data;
  const isPriced = hasPrice && !quote.isLoading;
  const details = useTaxResource(
    'TAX_ELECTION_DETAILS',
    isPriced ? { ...vesting, bidPrice: stockPrice } : null,
  );
  const isKnown = isPriced && !details.isLoading && !details.dataDidInvalidate;
  const { grantType } = details.data;
  const configuration = useTaxResource(
    'TAX_ELECTION_CONFIGURATION',
    isKnown && grantType ? { grantType } : null,
  );
  const paymentOptions = useTaxResource('TAX_PAYMENT_OPTIONS', isKnown ? vesting : null);

  const fullName = readText(participant.data.fullName);
  const topTaxRate = readNumber(participant.data.ajcaFedTaxRate);
  // A record with neither, such as an empty one, says nothing of the participant.
  const isUnknown = !participant.isLoading && fullName === '' && topTaxRate === undefined;

  const joined = joinRecords(
    quote,
    serverTexts,
    details,
    configuration,
    participant,
    ...(line.needsFormSettings ? [settings] : []),
  );
  const start = { ...joined, hasFailed: joined.hasFailed || isUnknown };
  return {
    details: details.data,
    configuration: configuration.data,
    paymentOptions: paymentOptions.data,
    settings: settings.data,
    fullName,
    /** The highest rate at which taxes are withheld, in per cent. */
    topTaxRate,
    /** How far the first page is. The later ones wait for the ways to pay, too. */
    start,
    isLoading: start.isLoading || paymentOptions.isLoading,
    /** Nothing is offered for a vesting that could not be valued. */
    hasFailed: start.hasFailed || paymentOptions.error !== null || (!quote.isLoading && !hasPrice),
    /** Asks once more for all that has failed, or is missing. */
    reload() {
      dispatch(resources.replyFailedRequests());
      if (!hasPrice) dispatch(resources.invalidate('STOCK_QUOTE'));
      if (isUnknown) dispatch(resources.invalidate('PARTICIPANT_SUMMARY'));
    },
  };
}

export type TaxRecords = ReturnType<typeof useTaxRecords>;
