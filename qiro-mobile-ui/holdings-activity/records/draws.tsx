import { RCurrency, RDate, REntries } from '@zek/responsive-common-ui';
import { FRACTIONAL_SHARE_FLAG } from '../../core/configuration/appConfig.ts';
import { isFractionalProduct, type ShareProductType } from '../../core/holdings/shareTypes.ts';
import { asText, type Draw } from './field.ts';
import { OverflowingText } from './OverflowingText.tsx';

/** A number with exactly so many decimals; a text such as "TBD" comes as it is. */
export const number =
  (decimals = 0, missing = 'N/A'): Draw =>
  (value) => <RCurrency value={asText(value)} fractional={decimals} notAvailableLabel={missing} />;

export const date =
  (missing = 'N/A'): Draw =>
  (value) => <RDate value={Array.isArray(value) ? value : []} notAvailableLabel={missing} />;

const wholeShares = number(FRACTIONAL_SHARE_FLAG.DECIMAL_PLACES.ZERO, '0');
const fractionalShares = number(
  FRACTIONAL_SHARE_FLAG.DECIMAL_PLACES.THREE,
  FRACTIONAL_SHARE_FLAG.ZERO_WITH_3_DECIMAL,
);

/** Whole shares, or parts of them where the company and the type of the shares allow these. */
export const shareQuantity =
  (type?: ShareProductType): Draw =>
  (value, context) =>
    context.hasFractionalShares && type && isFractionalProduct(type)
      ? fractionalShares(value, context)
      : wholeShares(value, context);

/** A text code of a service, as the text that it stands for. */
export const code: Draw = (value, { t }) => t.code(asText(value));

/** A text on one line, with the whole of it in a tooltip where it is cut. */
export const overflowing: Draw = (value) => <OverflowingText value={asText(value)} />;

/** Quantities, each with the text of its code, one below the other. */
export const entries: Draw = (value, { t }) => (
  <REntries value={asText(value)} t={t.code} notAvailableLabel="" />
);
