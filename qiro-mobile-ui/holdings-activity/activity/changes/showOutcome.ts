import type { AppThunk } from '../../../core/store/mobileStore.ts';
import { notify } from '../../../core/store/notify.ts';
import { dismissNotification } from '../../../core/store/uiActions.ts';
import type { TextKey, Translate } from '../../../core/texts/index.ts';
import type { Cancellation } from './cancelActivity.ts';

/** The name of each cancellation, with whose key all its texts begin. */
export const cancelTexts = {
  orders: 'activity.orders.view.details.cancel.order',
  cashDisbursements: 'activity.cash.disbursements.view.details.cancel.disbursement',
} as const satisfies Record<Cancellation['type'], TextKey>;

/** Seconds for which an outcome shows; 0 until it is tapped. */
const timeouts = {
  orders: { success: 5.2, fail: 5.2 },
  cashDisbursements: { success: 5.2, fail: 0 },
} as const satisfies Record<Cancellation['type'], object>;

/** Says how a cancellation ended. The list keeps it back while the details of another record are open. */
export const showOutcome =
  (t: Translate, { type, reference }: Cancellation, isAccepted: boolean): AppThunk =>
  (dispatch) => {
    const outcome = isAccepted ? 'success' : 'fail';
    dispatch(dismissNotification(reference));
    dispatch(
      notify({
        id: reference,
        type: isAccepted ? 'ok' : 'error',
        title: t(`${cancelTexts[type]}.${outcome}.title`),
        text: t(`${cancelTexts[type]}.${outcome}.text`),
        timeout: timeouts[type][outcome],
      }),
    );
  };
