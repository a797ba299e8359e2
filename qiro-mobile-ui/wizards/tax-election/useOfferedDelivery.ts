import { joinRecords } from '@zek/responsive-common-ui/resources';
import { chosenOption, type TaxAnswers } from './election.ts';
import { type GrantVesting, useTaxData, useTaxResource } from './taxResources.ts';

/**
 * The ways of delivery that the services offer for a payment method. They are asked for where they are chosen, and
 * where they are handed in: after a reload they are missing there.
 */
export function useOfferedDelivery(
  vesting: GrantVesting,
  paymentMethod: string | null,
  answers: Partial<TaxAnswers>,
  isNeeded: boolean,
) {
  const choice = { ...vesting, paymentMethod };
  const isAsked = isNeeded && paymentMethod !== null;

  const shares = useTaxResource('SHARE_DELIVERY_OPTIONS', isAsked ? choice : null);
  const cash = useTaxResource('CASH_DELIVERY_OPTIONS', isAsked ? choice : null);
  // The form between the two steps reads what was offered before.
  const offeredShares = useTaxData('SHARE_DELIVERY_OPTIONS', choice);
  const offeredCash = useTaxData('CASH_DELIVERY_OPTIONS', choice);

  const shareOption = chosenOption(offeredShares, answers.shareDeliveryMethod);
  const saleChoice = { ...choice, shareDeliveryMethod: shareOption?.method ?? null };
  const isSold = shareOption?.needsCashMethod === true;
  const sale = useTaxResource('CASH_DELIVERY_SUB_OPTIONS', isAsked && isSold ? saleChoice : null);
  const offeredForSale = useTaxData('CASH_DELIVERY_SUB_OPTIONS', saleChoice);

  // Services may have nothing to say of cash where there is none.
  const isCashMissing = cash.error !== null && !shares.isLoading && offeredShares.length === 0;
  return {
    shares: offeredShares,
    cash: offeredShares.length === 0 ? offeredCash : isSold ? offeredForSale : [],
    isLoading: joinRecords(shares, cash).isLoading,
    /** The ways of the cash from a sale come on their own. */
    isSaleLoading: sale.isLoading,
    hasFailed: shares.error !== null || sale.error !== null || isCashMissing,
  };
}

export type OfferedDeliveryRecords = ReturnType<typeof useOfferedDelivery>;
