/*
 * Connects the cash disbursements to the shared list screen: a constant describes the rows, texts
 * and details, and the component adds the loaded resource and its reload as the way out of an
 * error.
 */
import type { CashDisbursement } from '#core/activity/activityResources.ts';
import { useResource } from '#core/resources.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import CashDisbursementDetails from './CashDisbursementDetails.tsx';
import { disbursementRowFields } from './disbursementFields.ts';

/**
 * Kept outside the component, so each drawing passes the same object. The resource named here must
 * be the one that the container reads below.
 */
const cashDisbursementsList: ActivityList<CashDisbursement> = {
  type: 'cashDisbursements',
  resource: 'CASH_DISBURSEMENTS',
  listId: 'cashDisbursementsSummary',
  detailsId: 'cashDisbursementsViewDetails',
  detailsTitle: 'activity.cash.disbursements.back.button.label',
  row: {
    height: 88,
    fields: disbursementRowFields,
    testId: 'cashdisbursementssummary-renderer-container',
    arrowTestId: 'arrow-cash-disbursement-summary-renderer',
    preloaderTestId: 'cashdisbursementssummary-preloader-container',
    bars: [
      [145, 20, 5],
      [145, 16, 6],
      [170, 16, 8],
    ],
  },
  recordsName: 'common.type.cash-disbursements',
  recordsNames: {
    DISBURSED: 'common.type.cash-disbursements',
    CANCELLED: 'common.type.cancelled.cash-disbursements',
  },
  showsNotifications: true,
  // Hands over the reference as the record has it; the details turn it into a string for their
  // buttons.
  referenceOf: ({ referenceNumber }) => referenceNumber,
  Details: CashDisbursementDetails,
};

/** The cash that the participant has asked to be paid out. */
export default function CashDisbursementsContainer() {
  const disbursements = useResource('CASH_DISBURSEMENTS');
  return (
    <ActivityListScreen
      list={cashDisbursementsList}
      records={disbursements}
      handleOnError={disbursements.reload}
    />
  );
}
