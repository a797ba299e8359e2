import type { AppThunk } from '#core/app/store.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { answer } from '#core/order/answer.ts';
import { traitsOf } from '#core/order/products.ts';
import { selectOrder, selectSelection } from '#core/order/selectOrder.ts';
import { isLimitOrder, ORDER_TYPE, SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { type TextKey, t } from '#core/texts/index.ts';

/** Takes how lots are picked, or when they are sold, and says so where that leaves nothing, or something out. */
export const chooseSale =
  (name: 'grantsSelectionMode' | 'whenToSell', code: string): AppThunk =>
  async (dispatch, getState) => {
    if (!(await dispatch(answer(name, code)))) return;
    const { whenToSell } = selectOrder(getState());
    const { terms, total, marketPrice, kind, lots } = selectSelection(getState());
    if (terms.picking !== 'all' || isLimitOrder(whenToSell ?? '')) return;
    if (total > 0) {
      if (!whenToSell || whenToSell === ORDER_TYPE.AT_MARKET_PRICE) dispatch(explainSelectAll());
      return;
    }

    const lacksRestrictedStock =
      kind === 'shares' &&
      whenToSell === ORDER_TYPE.SELL_BACK &&
      !lots.some(({ productId }) => productId === 'RSA' || productId === 'RSU');
    if (lacksRestrictedStock)
      return dispatch(
        tell('button.detailsViewStep2.errormodel.title', 'detailsView.sellBack.restriction.notification'),
      );
    const isSar = traitsOf(selectOrder(getState()).productIdentifier).word === 'sars';
    return dispatch(
      tell(
        'common.underwater',
        isSar ? 'detailsView.fairMarket.All.underWaterFlow' : 'detailsView.stockPrice.All.underWaterFlow',
        marketPrice,
      ),
    );
  };

/** Tells who exercises all options which ones are left out. */
export const explainSelectAll = (): AppThunk => (dispatch, getState) => {
  const { productIdentifier, grantsSelectionMode } = selectOrder(getState());
  if (productIdentifier === 'ESOP' && grantsSelectionMode === SELECTION_MODE.ALL)
    dispatch(tell('common.validation', 'detailsView.grants.restrictions.option.not.selected'));
};

const tell =
  (title: TextKey, content: TextKey, price?: number): AppThunk =>
  (dispatch) => {
    dispatch(
      showMessage({
        title: t(title),
        content: t.code(content, '', { 0: price ?? '' }),
        submit: t('button.detailsViewStep2.errormodel.label'),
      }),
    );
  };
