/*
 * Lists the tax elections and decides what a tap on one leads to. If a payment method has been
 * chosen, the details are requested and opened; if not, the tax wizard opens so that one can be
 * chosen. The list's look is a constant description, and the records come from a hook of their own
 * because they depend on a stock quote.
 */
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { resources } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import { detailsQuery } from './detailsQuery.ts';
import { openTaxWizard } from './openTaxWizard.ts';
import TaxPaymentElectionDetails from './TaxPaymentElectionDetails.tsx';
import { taxElectionRowFields, taxPaymentMethod } from './taxElectionFields.ts';
import { useTaxElections } from './useTaxElections.ts';

const taxElectionsList: ActivityList<TaxPaymentElection> = {
  type: 'taxPaymentElections',
  resource: 'TAX_PAYMENT_ELECTIONS',
  listId: 'activityTaxPaymentElectionsSummary',
  detailsId: 'activityTaxPaymentElectionsViewDetails',
  detailsTitle: 'activity.tax.payment.elections.back.button.label',
  row: {
    height: 88,
    fields: taxElectionRowFields,
    end: taxPaymentMethod,
    testId: 'taxpaymentelectionssummary-renderer-container',
    arrowTestId: 'arrow-tax-elections-summary-renderer',
    preloaderTestId: 'taxpaymentelectionssummary-preloader-container',
    bars: [
      [150, 20, 5],
      [220, 16, 8],
      [170, 16, 0],
    ],
  },
  recordsName: 'common.type.tax-payment-elections',
  reportsClickFirst: true,
  Details: TaxPaymentElectionDetails,
};

/** How the taxes of vestings are paid, and for which of them the participant may still elect it. */
export default function TaxPaymentElectionsContainer() {
  const dispatch = useAppDispatch();
  // This reload has to cover the quote as well as the elections: without a price, the elections
  // are not requested at all. That is why it comes from the hook.
  const [elections, reload] = useTaxElections();
  return (
    <ActivityListScreen
      list={taxElectionsList}
      records={elections}
      handleOnError={reload}
      handleSelect={(election) => {
        // A method that is missing, empty or "0" counts as not chosen; "1284" counts as chosen.
        const hasElected = Boolean(election.taxPaymentMethod) && election.taxPaymentMethod !== '0';
        // Details are fetched just for a choice that was made, so tapping any other row sends no
        // request for them.
        if (hasElected)
          dispatch(resources.fetch('TAX_PAYMENT_ELECTIONS_VIEW_DETAILS', detailsQuery(election)));
        else openTaxWizard(election);
        // Tells the list screen whether to open the details. With false it stays on the list while
        // the wizard opens.
        return hasElected;
      }}
    />
  );
}
