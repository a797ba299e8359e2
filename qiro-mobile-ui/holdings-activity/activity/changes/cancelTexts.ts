/*
 * Holds the text keys for the dialog and the notices of CancelButton, by list and then by outcome.
 * Both lists leave an unknown outcome standing until it is tapped, because the participant still
 * has to check the status. A refusal differs: for an order it goes after 5.2 seconds, for a
 * disbursement it stays. Refused and unknown share a title and differ in their text.
 */
import type { CancellableList } from '#core/activity/cancellations.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { CancellationOutcome } from './cancelActivity.ts';

/**
 * The records typed with this are complete by type: a new cancellable list or a new outcome does
 * not compile until its texts are added here.
 */
interface CancelTexts {
  /** Of the button and of the dialog. */
  title: TextKey;
  /**
   * Also describes the dialog to screen readers, through aria-describedby.
   */
  question: TextKey;
  /**
   * Closes the dialog only; a request that is already under way is not withdrawn.
   */
  no: TextKey;
  /**
   * Doubles as the alternative text of the spinner that replaces it during a cancellation.
   */
  yes: TextKey;
  /** `timeout` is in seconds; 0 until the notice is tapped. */
  outcomes: Record<CancellationOutcome, { title: TextKey; text: TextKey; timeout: number }>;
}

/** What is asked before a record is cancelled, and said afterwards. */
export const cancelTexts: Record<CancellableList, CancelTexts> = {
  ORDERS: {
    title: 'activity.orders.view.details.cancel.order',
    question: 'activity.orders.view.details.cancel.order.confirmation',
    no: 'activity.orders.view.details.cancel.order.confirmation.no',
    yes: 'activity.orders.view.details.cancel.order.confirmation.ok',
    outcomes: {
      accepted: {
        title: 'activity.orders.view.details.cancel.order.success.title',
        text: 'activity.orders.view.details.cancel.order.success.text',
        timeout: 5.2,
      },
      refused: {
        title: 'activity.orders.view.details.cancel.order.fail.title',
        text: 'activity.orders.view.details.cancel.order.fail.text',
        timeout: 5.2,
      },
      unknown: {
        title: 'activity.orders.view.details.cancel.order.fail.title',
        text: 'activity.orders.view.details.cancel.order.unknown.text',
        timeout: 0,
      },
    },
  },
  CASH_DISBURSEMENTS: {
    title: 'activity.cash.disbursements.view.details.cancel.disbursement',
    question: 'activity.cash.disbursements.view.details.cancel.disbursement.confirmation',
    no: 'activity.cash.disbursements.view.details.cancel.disbursement.confirmation.no',
    yes: 'activity.cash.disbursements.view.details.cancel.disbursement.confirmation.ok',
    outcomes: {
      accepted: {
        title: 'activity.cash.disbursements.view.details.cancel.disbursement.success.title',
        text: 'activity.cash.disbursements.view.details.cancel.disbursement.success.text',
        timeout: 5.2,
      },
      refused: {
        title: 'activity.cash.disbursements.view.details.cancel.disbursement.fail.title',
        text: 'activity.cash.disbursements.view.details.cancel.disbursement.fail.text',
        timeout: 0,
      },
      unknown: {
        title: 'activity.cash.disbursements.view.details.cancel.disbursement.fail.title',
        text: 'activity.cash.disbursements.view.details.cancel.disbursement.unknown.text',
        timeout: 0,
      },
    },
  },
};
