import type { Row } from '@zek/responsive-common-ui/resources';
import type { Award } from '#core/holdings/holdingsResources.ts';
import type { Field } from '#core/records/field.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { GRANT_PRODUCT } from './awardTypes.ts';

/** A list in an award's details, which has a tab of its own. */
export interface AwardList {
  tab: TextKey;
  uniqueId: string;
  resource:
    | 'VESTINGS_VESTED'
    | 'VESTINGS_UNVESTED'
    | 'VESTINGS_FUTURE_VESTING'
    | 'GRANTS_EXERCISE'
    | 'SHARES_TRANSACTIONS'
    | 'TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS';
  fields: readonly Field[];
  /** The vestings whose taxes can be shown; none where it is missing. */
  hasTaxes?: (vesting: Row) => boolean;
  /** The tab shows only once there is something in the list. */
  isOptional?: boolean;
}

/** What the details of one type of award show. */
export interface AwardTables {
  product: (typeof GRANT_PRODUCT)[keyof typeof GRANT_PRODUCT];
  informationTab: TextKey;
  information: readonly Field<Award>[];
  lists: readonly AwardList[];
  /** The order in which the lists are asked for, where it is not that of their tabs. */
  requests?: readonly AwardList['resource'][];
}

export const hasTaxInfo = ({ displayTaxInfo }: Row) => Boolean(displayTaxInfo);
