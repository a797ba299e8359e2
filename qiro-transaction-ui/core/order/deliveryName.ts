import { DELIVERY, deliveryMethodKey, EXPRESS } from '#core/offer/deliveryMethods.ts';
import { t } from '#core/texts/index.ts';
import type { Order } from './order.ts';

type Delivered = Pick<
  Order,
  'productIdentifier' | 'proceedsType' | 'deliveryMethod' | 'deliveryMethodSubOption'
>;

/** How the proceeds reach the participant. Those of a part of a share go to their own account, whatever was chosen. */
export function deliveryName(
  { productIdentifier, proceedsType, deliveryMethod, deliveryMethodSubOption: subOption }: Delivered,
  isPartOfShare: boolean,
): string {
  if (subOption === EXPRESS && !isPartOfShare)
    return t(`transaction.deliverysubmethod.${proceedsType || 'cash'}.2.name`);
  const code = isPartOfShare ? DELIVERY.KOL_ACCOUNT : deliveryMethod;
  const key = deliveryMethodKey(code, productIdentifier, proceedsType, subOption);
  return code && t.code(key, '', { deliveryMethodSubOption: subOption.toUpperCase() });
}
