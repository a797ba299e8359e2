import type { DateArray } from '@zek/responsive-common-ui';

/** A company or platform setting; a setting that is off is absent from its list. */
export interface SofCodeSetting {
  sofCode: number | string;
  shortDescription?: string;
}

export interface StockQuote {
  stockPrice: number;
  currencyCode: string;
}

export interface CompanySummary {
  ticker: string;
  name: string;
}

export interface Currency {
  code: string;
  /** US dollars for one unit of the currency. */
  exchangeRate: number;
  /** Such as "EUR - Euro". */
  name: string;
}

export interface ParticipantSummary {
  ticker: string;
  preferredCurrency: string;
  fullName: string;
  terminationDate: DateArray | null;
  ajcaFedTaxRate: number;
}

export interface AssetSummaryValue {
  /** In US dollars. */
  todayValue: number | string;
  startModel: boolean;
}

export interface WireExpressDeliveryFee {
  wireFeesDomestic: string;
  wireAmountDomestic: string;
  wireFeesUsd: string;
  wireAmountUsd: string;
  wireFeesFxw: string;
  wireAmountFxw: string;
}
