import type { DialogAnswer } from '#core/dialogs/dialog.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import type { AppThunk } from '#core/state.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { canBeSoldBack, isRestrictedStock, isWithinPrice, type JudgedLot } from './lotRules.ts';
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

/** Why the participant cannot tick a lot; null where nothing speaks against it. */
export function refusalOfTick(lot: JudgedLot, { terms, marketPrice, reply }: Selection): Refusal | null {
  // Whoever picks options by hand picks none above the price of today, whatever the limit.
  if (terms.product === 'ESOP' && lot.price > (reply?.stockPrice ?? 0))
    return {
      title: 'common.underwater',
      text: 'detailsView.stockPrice.All.underWaterFlow',
      price: marketPrice,
    };
  if (isWithinPrice(lot, terms)) return canBeSoldBack(lot, terms) ? null : ONLY_RESTRICTED_STOCK;
  return isLimitOrder(terms.whenToSell)
    ? {
        title: 'common.underwater',
        text: 'detailsView.limitPrice.All.underWaterFlow',
        price: terms.highestPrice,
      }
    : {
        title: 'button.detailsViewStep2.errormodel.adjustgrants.title',
        text: 'detailsView.fairmarket.underWaterFlow',
      };
}

export const tellRefusal = ({ title, text, price }: Refusal): AppThunk<Promise<DialogAnswer>> =>
  showMessage({
    title: t(title),
    content: t.code(text, '', { 0: Number.isNaN(price) ? t('common.status.notApplicable') : (price ?? '') }),
    submit: t('button.detailsViewStep2.errormodel.label'),
  });
