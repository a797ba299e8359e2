import { ask } from '#core/dialogs/dialog.ts';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { sumOfShares } from '#core/offer/lots.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import type { AppThunk } from '#core/state.ts';
import { AttestationForm } from './AttestationForm.tsx';

/** The lines that hold shares which are to pay for an exercise. */
const ATTESTED_LINES = ['217', '221'];

/** Has shares attested where they pay for the exercise, and says whether nothing stands against the order. */
export const attestShares = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { worksheet } = getState().order;
  if (!worksheet || selectOrder(getState()).coverCost !== COVER_COST.STOCK_SWAP) return true;
  const quantities = worksheet.trades
    .flatMap(({ lines }) => lines)
    .filter(({ labelCode }) => ATTESTED_LINES.includes(labelCode))
    .map(({ total }) => Number(total) || 0);
  const content = <AttestationForm shares={sumOfShares(quantities)} />;
  return (await dispatch(ask({ content, isFullScreen: true }))) === 'agree';
};
