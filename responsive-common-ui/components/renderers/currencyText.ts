import { formatNumber } from '../../format/formatNumber.ts';
import { RCURRENCY_DEFAULTS } from '../../tokens/elementConstants.ts';

export interface CurrencyText {
  /** A text, such as "TBD", is shown as it is. */
  value?: number | string | null;
  /** The number of decimals, 0 to 20. */
  fractional?: number;
  /** Rounds halves upwards, also those of negative amounts, before the amount is written. */
  round?: boolean;
  notAvailableLabel?: number | string;
  /** Currency symbol or code. */
  symbol?: string;
  /** "prefix" puts the symbol in front of the amount. */
  position?: string;
}

/** An amount as the screens show it: 1,234.50 USD, $1,234.50 or, without a value, N/A. */
export function currencyText({
  value,
  fractional = RCURRENCY_DEFAULTS.FRACTIONAL,
  round = false,
  notAvailableLabel = RCURRENCY_DEFAULTS.NOT_AVAILABLE,
  symbol = '',
  position,
}: CurrencyText): number | string {
  if (typeof value !== 'number') return value ?? notAvailableLabel;
  if (!Number.isFinite(value)) return notAvailableLabel;

  const scale = 10 ** fractional;
  const amount = formatNumber(round ? Math.round(value * scale) / scale : value, fractional);
  if (!symbol) return amount;
  return position === RCURRENCY_DEFAULTS.PREFIX ? symbol + amount : `${amount} ${symbol}`;
}
