import type { AppThunk } from '#core/app/store.ts';
import { fail } from '#core/dialogs/failure.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { keepOfOrder } from '#core/order/orderState.ts';
import { reviewRequest } from '#core/order/reviewRequest.ts';
import { selectOrder, selectPhoneNumber, selectSelection } from '#core/order/selectOrder.ts';
import { readRequest } from '#core/requests/client.ts';
import { endpoints } from '#core/requests/endpoints.ts';
import { t } from '#core/texts/index.ts';
import { readWorksheet, type Worksheet } from './worksheet.ts';

/**
 * Has the order priced. It ends with false where the order cannot be placed as it is: the participant, who was told
 * why, goes back to the details.
 */
export const requestWorksheet = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const order = selectOrder(getState());
  const selection = selectSelection(getState());
  // Cash is not priced.
  if (order.productIdentifier === 'GETCASH') return true;

  let worksheet: Worksheet;
  try {
    const { data } = await readRequest({
      method: 'POST',
      url: endpoints.review,
      data: reviewRequest(order, selection, selectPhoneNumber(getState())),
    });
    worksheet = readWorksheet(data, selection.kind);
  } catch {
    dispatch(keepOfOrder({ worksheet: null }));
    dispatch(fail({ message: 'transaction.api.service.unavailable', path: '/review' }));
    return true;
  }

  if (worksheet.trades.some(({ lotKeys }) => lotKeys)) {
    dispatch(keepOfOrder({ worksheet, attestInfo: null }));
    return true;
  }
  const [reason] = worksheet.reviewAttributes;
  await dispatch(
    showMessage({
      title: t('order.summary.order.entry.notification.title'),
      content: t.code(reason?.name, undefined, { 0: reason?.values.join(', ') ?? '' }),
      hasCross: false,
      submit: t('button.goback'),
    }),
  );
  return false;
};
