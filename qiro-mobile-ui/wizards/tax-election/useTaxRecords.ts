import { joinRecords, readNumber, readText } from '@zek/responsive-common-ui/resources';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { line } from '#line';
import { useServerTexts, useSharedResource } from '../frame/sharedResources.ts';
import { useParticipant } from '../frame/useParticipant.ts';
import { FORM_SETTINGS } from './methods.ts';
import { type GrantVesting, useTaxResource } from './taxResources.ts';

/** What the services say of the vesting and of what its company allows. */
export function useTaxRecords(vesting: GrantVesting) {
  const dispatch = useAppDispatch();
  const serverTexts = useServerTexts('notification');
  const quote = useResource('STOCK_QUOTE');
  const settings = useSharedResource('PLATFORM_SETTINGS', { codes: FORM_SETTINGS });
  const participant = useParticipant();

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

  const start = joinRecords(
    quote,
    serverTexts,
    details,
    configuration,
    participant,
    ...(line.needsFormSettings ? [settings] : []),
  );
  return {
    details: details.data,
    configuration: configuration.data,
    paymentOptions: paymentOptions.data,
    settings: settings.data,
    fullName: readText(participant.data.fullName),
    /** The highest rate at which taxes are withheld, in per cent. */
    topTaxRate: readNumber(participant.data.ajcaFedTaxRate),
    /** How far the first page is. The later ones wait for the ways to pay, too. */
    start,
    isLoading: start.isLoading || paymentOptions.isLoading,
    /** Nothing is offered for a vesting that could not be valued. */
    hasFailed: start.hasFailed || paymentOptions.error !== null || (!quote.isLoading && !hasPrice),
    /** Asks once more for all that has failed, or is missing. */
    reload() {
      dispatch(resources.replyFailedRequests());
      if (!hasPrice) dispatch(resources.invalidate('STOCK_QUOTE'));
      if (!participant.data.isKnown) dispatch(resources.invalidate('PARTICIPANT_SUMMARY'));
    },
  };
}

export type TaxRecords = ReturnType<typeof useTaxRecords>;
