import {
  type Id,
  type Row,
  readCode,
  readId,
  readNumber,
  readRecord,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import type { LotKind } from '#core/offer/lots.ts';

/** What an order brings and costs, as the service has priced it. */
export interface Worksheet {
  phoneNumber: string;
  uniqueOrderReferenceId: Id;
  fairMarketValue: string | number;
  /** The withholding rates may be changed. */
  taxRatesEnabled: boolean;
  trades: readonly Trade[];
  /** Messages about the order, and marks such as "wireFormMissing". */
  reviewAttributes: readonly NamedText[];
  disclaimers: readonly NamedText[];
}

/** The part of an order that is traded at once. Parts of a share are traded apart from whole ones. */
export interface Trade {
  tradeType: string;
  uniqueOrderReferenceId: Id;
  /** The grants or lots in it, by their keys. Null where the service lists none. */
  lotKeys: readonly string[] | null;
  rows: readonly WorksheetRow[];
}

/** The type of a trade of parts of a share. */
export const FRACTIONAL_TRADE = 'FSS';

/** One figure of a trade. */
export interface WorksheetRow {
  labelCode: string;
  /** As it was sent, because rates go back. */
  total: string | number;
  /** Absent where the figure is no money. */
  currency: string;
  isShown: boolean;
  /** The figure of each grant or lot, by its key. */
  byLot: Readonly<Record<string, number>>;
}

/** A text that the service names by its key, and the values that it fills in. */
export interface NamedText {
  name: string;
  /** The text holds markup. */
  isEnabled: boolean;
  values: readonly string[];
}

export const WIRE_FORM_MISSING = 'wireFormMissing';

/** Reads the trades from "shareOrders" or "grantOrders", whichever belongs to what is traded. */
export function readWorksheet(reply: unknown, kind: LotKind): Worksheet {
  const worksheet = readRecord(reply);
  return {
    phoneNumber: readText(worksheet.phoneNumber),
    uniqueOrderReferenceId: readId(worksheet.uniqueOrderReferenceId),
    fairMarketValue: readId(worksheet.fairMarketValue),
    taxRatesEnabled: worksheet.taxRatesEnabled === true,
    trades: readRows(kind === 'shares' ? worksheet.shareOrders : worksheet.grantOrders).map(readTrade),
    reviewAttributes: readRows(worksheet.worksheetReviewAttributes).map(readNamedText),
    disclaimers: readRows(worksheet.disclaimerTextDto).map(readNamedText),
  };
}

const readTrade = (trade: Row): Trade => ({
  tradeType: readCode(trade.tradeType),
  uniqueOrderReferenceId: readId(trade.uniqueOrderReferenceId),
  lotKeys: Array.isArray(trade.grantsNumberList) ? trade.grantsNumberList.map(readLotKey) : null,
  rows: readRows(trade.worksheetReviewGrantsSummaryDto).map((row) => ({
    labelCode: readCode(row.labelCode),
    total: readId(row.total),
    currency: readCode(row.currency),
    isShown: row.display === true,
    byLot: Object.fromEntries(
      Object.entries(readRecordIfAny(row.grantLevelSummaryDetails)).map(([key, figure]) => [
        readLotKey(key),
        readNumber(figure) ?? 0,
      ]),
    ),
  })),
});

/** The number of a grant or lot, alone or with its date: "G1;03/05/2024". Some services pad it with blanks. */
const readLotKey = (key: unknown): string => readText(key).split(';').map(readCode).filter(Boolean).join(';');

const readNamedText = ({ attributeName, attributeEnabled, computedAttributesInfo }: Row): NamedText => ({
  name: readCode(attributeName),
  isEnabled: attributeEnabled === true,
  // The bounds of tax rates come as "= 22", and their texts have the sign already.
  values: Object.values(readRecordIfAny(computedAttributesInfo)).map((value) =>
    readText(value).replace(/^= /, ''),
  ),
});

/** Whether the firm knows already where the proceeds go. Cash has no worksheet that could say otherwise. */
export const hasInstructionsOnFile = (worksheet: Worksheet | null): boolean =>
  !worksheet?.reviewAttributes.some(({ name }) => name === WIRE_FORM_MISSING);
