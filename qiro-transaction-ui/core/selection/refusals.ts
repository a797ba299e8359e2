import type { AppThunk } from '#core/app/store.ts';
import type { DialogAnswer } from '#core/dialogs/dialog.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { type TextKey, t } from '#core/texts/index.ts';
import { isWithinPrice, type JudgedLot } from './lotRules.ts';
import type { Selection } from './selection.ts';
import { isLimitOrder, ORDER_TYPE } from './sellChoices.ts';

/** Why lots are not picked. */
export interface Refusal {
  title: TextKey;
  text: TextKey;
  /** The price that the text names. */
  price?: number;
}

/** Some lots are left out, and others are not. */
export const LEFT_OUT: Refusal = {
  title: 'common.validation',
  text: 'detailsView.grants.restrictions.option.not.selected',
};

const ONLY_RESTRICTED_STOCK: Refusal = {
  title: 'button.detailsViewStep2.errormodel.title',
  text: 'detailsView.sellBack.restriction.notification',
};

/** Why the wizard, which picks all that it can, has picked nothing. */
export function refusalOfAll({ kind, terms, lots, marketPrice }: Selection): Refusal {
  const isRestrictedStock = ({ productId }: JudgedLot) => productId === 'RSA' || productId === 'RSU';
  if (kind === 'shares' && terms.whenToSell === ORDER_TYPE.SELL_BACK && !lots.some(isRestrictedStock))
    return ONLY_RESTRICTED_STOCK;
  return {
    title: 'common.underwater',
    text:
      kind === 'shares' || terms.product === 'ESOP'
        ? 'detailsView.stockPrice.All.underWaterFlow'
        : 'detailsView.fairMarket.All.underWaterFlow',
    price: marketPrice,
  };
}

/** Why the participant cannot tick these lots. */
export function refusalOfTicks(
  refused: readonly JudgedLot[],
  { terms, marketPrice, reply }: Selection,
  hasOtherTicks: boolean,
): Refusal {
  const underwater = refused.filter((lot) => !isWithinPrice(lot, terms));
  if (underwater.length === 0) return ONLY_RESTRICTED_STOCK;

  const isLimited = isLimitOrder(terms.whenToSell);
  const isAboveMarket =
    terms.product === 'ESOP' && underwater.some(({ price }) => price > (reply?.stockPrice ?? 0));
  if (!isLimited && !isAboveMarket)
    return {
      title: 'button.detailsViewStep2.errormodel.adjustgrants.title',
      text: 'detailsView.fairmarket.underWaterFlow',
    };
  // The other texts say that all selected grants are underwater.
  if (hasOtherTicks) return LEFT_OUT;
  return {
    title: 'common.underwater',
    text: isLimited
      ? 'detailsView.limitPrice.All.underWaterFlow'
      : 'detailsView.stockPrice.All.underWaterFlow',
    price: isLimited ? terms.highestPrice : marketPrice,
  };
}

export const tellRefusal = ({ title, text, price }: Refusal): AppThunk<Promise<DialogAnswer>> =>
  showMessage({
    title: t(title),
    content: t.code(text, '', { 0: price ?? '' }),
    submit: t('button.detailsViewStep2.errormodel.label'),
  });
