/*
 * Decides whether an order may go on as far as attesting shares is concerned: it opens a
 * full-screen form where that is needed and turns the answer into true or false.
 */
import { ask } from '#core/dialogs/dialog.ts';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { reportNotice } from '#core/phone/analytics.ts';
import type { AppThunk } from '#core/state.ts';
import { sharesToAttest } from '#core/worksheet/attestation.ts';
import { t } from '#core/worksheet/attestationTexts.ts';
import { AttestationForm } from './AttestationForm.tsx';

/** Has shares attested where they pay for the exercise, and says whether nothing stands against the order. */
export const attestShares = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { worksheet } = getState().order;
  // Without a worksheet, or with another way of covering the cost, there is nothing to attest, so
  // the result is true and no dialog opens.
  if (!worksheet || selectOrder(getState()).coverCost !== COVER_COST.STOCK_SWAP) return true;
  reportNotice(t('transaction.covercost.swapshare.agreement.title'));
  const content = <AttestationForm shares={sharesToAttest(worksheet)} />;
  // Only 'agree' lets the order go on; any other outcome of the dialog gives false.
  return (await dispatch(ask({ content, isFullScreen: true }))) === 'agree';
};
