import { readCode, readList, readNumber, readRecord } from '@zek/responsive-common-ui/resources';
import { type CoverCost, readCoverCosts } from './coverCosts.ts';
import { type DeliveryMethod, readDeliveryMethods } from './deliveryMethods.ts';

/** One kind of proceeds, with the ways to receive them and to cover the costs. */
export interface ProceedsOption {
  mode: 'cash' | 'shares';
  isOffered: boolean;
  availableCash: number;
  deliveryMethods: readonly DeliveryMethod[];
  coverCosts: readonly CoverCost[];
  /** A blackout bars proceeds that carry attributes. */
  hasAttributes: boolean;
}

export function readProceedsOptions(reply: unknown): ProceedsOption[] {
  const { proceedDeliveryCostDto } = readRecord(reply);
  const options = readList(proceedDeliveryCostDto);
  if (options.length === 0) throw new TypeError('There is nothing to choose from');
  return options.map((option) => ({
    mode: readProceeds(option.proceedMode) || 'cash',
    isOffered: option.proceedModeEnabled === true,
    availableCash: readNumber(option.availableCash) ?? 0,
    deliveryMethods: readDeliveryMethods(option.deliveryMethodsDto),
    coverCosts: readCoverCosts(option.exerciseCoverCostMethodsDto),
    hasAttributes: Array.isArray(option.proceedModeAttributes) && option.proceedModeAttributes.length > 0,
  }));
}

/** The services write "Cash", "SHARES" and "SHARE". */
export function readProceeds(value: unknown): 'cash' | 'shares' | '' {
  const mode = readCode(value).toLowerCase();
  if (mode === 'cash') return 'cash';
  return mode.startsWith('share') ? 'shares' : '';
}
