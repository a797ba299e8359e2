import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { whileLoading } from '#core/controls/whileLoading.tsx';
import { ask } from '#core/dialogs/dialog.ts';
import { resources } from '#core/offer/resources.ts';
import { answered } from '#core/order/answers.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { formAnalytics } from '#core/phone/analytics.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';

/** Its text is cleaned by a library that nothing else on this step needs. */
export const OrderAgreement = onDemand(
  async () => (await import('./OrderAgreement.tsx')).OrderAgreement,
  whileLoading,
);

/** Shows the terms of the order, and says whether the participant agrees. Whoever does not begins anew. */
export const agreeToTerms = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const state = getState();
  const preferences = resources.select(state, 'USER_PREFERENCE').data;
  if (!preferences) return false;
  const { productIdentifier } = selectOrder(state);
  const properties = resources.select(state, 'PROPERTIES').data;
  const reply = await dispatch(
    ask({
      content: (
        <OrderAgreement product={productIdentifier} properties={properties} preferences={preferences} />
      ),
      hasCloseButton: true,
      closeAnalytics: formAnalytics({ milestone: t('adobe:analytics.orderAgreement.close') }),
    }),
  );
  if (reply === 'cancel') dispatch(answered('transactionType', undefined));
  return reply === 'submit';
};
