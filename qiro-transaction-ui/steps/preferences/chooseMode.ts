import { showMessage } from '#core/dialogs/showMessage.tsx';
import { findMode, isProductAllowed } from '#core/offer/preferences.ts';
import { resources } from '#core/offer/resources.ts';
import { type Answers, answered } from '#core/order/answers.ts';
import { type AppThunk, keepOfOrder } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';

/**
 * Takes the answer whether the transaction is real or a model, along with the product that the phone app has named.
 * Where the mode has nothing to offer, the participant is told so, and the answer is taken back.
 */
export const chooseMode =
  (mode: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(answer('transactionType', mode as Answers['transactionType'])))) return;
    const state = getState();
    const products = findMode(resources.select(state, 'USER_PREFERENCE').data, mode)?.products ?? [];
    const { prefilledProduct } = state.order;
    if (prefilledProduct) {
      dispatch(keepOfOrder({ prefilledProduct: undefined }));
      const product = products.find(({ code }) => code === prefilledProduct);
      if (product && isProductAllowed(product)) dispatch(answered('productIdentifier', product.code));
    }
    if (products.length > 0 && (mode !== 'real' || products.some(({ isOffered }) => isOffered))) return;
    await dispatch(
      showMessage({
        title: t('button.preferences.error.excercise.title'),
        content: t('transaction.no.excercise.data'),
        submit: t('button.ok'),
        submitType: 'button',
      }),
    );
    dispatch(answered('transactionType', undefined));
  };
