import { number } from '@zek/responsive-common-ui/records';
import { isFractionalProduct, SHARE_PRODUCT_TYPE, type ShareProductType } from '#core/holdings/shareTypes.ts';
import type { Draw } from './field.ts';

const wholeShares = number(0, '0');
const fractionalShares = number(3, '0.000');

/** Whole shares, or parts of them where the company and the type of the shares allow these. */
export const shareQuantity =
  (type: ShareProductType | undefined): Draw =>
  (value, context, record) => {
    const draw =
      context.hasFractionalShares && type && isFractionalProduct(type) ? fractionalShares : wholeShares;
    return draw(value, context, record);
  };

/** A quantity of shares whose type stands in a member of the record. */
export const shareQuantityBy =
  (member: string): Draw =>
  (value, context, record) => {
    const code = Reflect.get(record, member);
    const type = Object.values(SHARE_PRODUCT_TYPE).find((known) => known === code);
    return shareQuantity(type)(value, context, record);
  };
