import {
  type Id,
  type Row,
  readCode,
  readId,
  readListIfAny,
  readNumber,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { line } from '#line';
import { LOT_MEMBERS, type Lot, type LotKind, readLots } from './lots.ts';

/** Lots that can be transacted, with the ways to pick and to sell them, and the prices and bounds of today. */
export interface LotsReply {
  /** The category of what is exercised. */
  exerciseType: Id;
  /** NaN where the service names none. */
  stockPrice: number;
  fairMarketValue: number;
  marketStatus: string;
  /** How many shares can be transacted at once; undefined where there is no such bound. */
  minShares: number | undefined;
  maxShares: number | undefined;
  blockTradeMaxShares: number | undefined;
  selectionModes: readonly SelectionMode[];
  /** The company leaves a choice of when to sell. */
  hasOrderTypes: boolean;
  /** No lot can be transacted with the chosen delivery, or at all. */
  isEverythingBarred: boolean;
  showsDisposition: boolean;
  barsDisqualifyingOptions: boolean;
  barsDisqualifyingPurchases: boolean;
  lots: Readonly<Record<LotKind, readonly Lot[]>>;
}

/**
 * A way to pick lots. One that is not offered stays in the list, because the page knows the others by their positions
 * in it.
 */
export interface SelectionMode {
  code: string;
  orderTypes: readonly OrderType[];
}

export interface OrderType {
  code: string;
  /** How many days an order of type "2" stands. */
  days: string;
}

/** Lots that hold nothing are left out of new orders. */
export function readLotsReply(reply: Row, isOpenOrder = false): LotsReply {
  if (!isOpenOrder && !Object.values(LOT_MEMBERS).some(({ list }) => Array.isArray(reply[list])))
    throw new TypeError('The reply has no lots');
  const modes = readListIfAny(reply.grantsSharesDto);
  const attributes = attributesOf(readRows(reply.grantView2Attributes)[0]);
  const readKind = (kind: LotKind) =>
    readLots(reply[LOT_MEMBERS[kind].list], kind).filter(
      ({ total }) => isOpenOrder || line.keepsLotsAsSent || total > 0,
    );
  return {
    exerciseType: readId(reply.exerciseType),
    stockPrice: readNumber(reply.stockPrice) ?? Number.NaN,
    fairMarketValue: readNumber(reply.fairMarketValue) ?? Number.NaN,
    marketStatus: readCode(reply.marketStatus),
    minShares: readNumber(reply.minShares),
    maxShares: readNumber(reply.maxShares),
    blockTradeMaxShares: readNumber(reply.blockTradeMaxShares),
    selectionModes: modes.map((mode) => ({
      code: readCode(mode.grantsSelectionMode),
      orderTypes: readRows(mode.selectedGrantOrderTypeMode).map((orderType) => ({
        code: readCode(orderType.orderTypesCode),
        days: readText(
          attributesOf(readRows(orderType.selectedGrantOrderTypeAttributes)[0]).gtcExpirationDays,
        ),
      })),
    })),
    hasOrderTypes: Array.isArray(modes[0]?.selectedGrantOrderTypeMode),
    isEverythingBarred:
      Boolean(attributes.proceedMethodRestriction) || readCode(attributes.blockAllShares) === 'true',
    showsDisposition: readCode(attributes.showDispCol) === 'true',
    // The service names each permission after the other product.
    barsDisqualifyingOptions: Boolean(attributes.ALLOWDISQESPP),
    barsDisqualifyingPurchases: Boolean(attributes.ALLOWDISQISO),
    lots: { grants: readKind('grants'), shares: readKind('shares') },
  };
}

const attributesOf = (attribute: Row | undefined): Row => readRecordIfAny(attribute?.computedAttributesInfo);
