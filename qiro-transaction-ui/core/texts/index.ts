import {
  createTexts,
  joinTexts,
  type TextKey as KeyOf,
  type LaterTexts,
} from '@zek/responsive-common-ui/text';
import { wording } from '#wording';
import { agreementTexts } from './agreementTexts.ts';
import { analyticsNames } from './analyticsNames.ts';
import { analyticsTexts } from './analyticsTexts.ts';
import { coverCostTexts } from './coverCostTexts.ts';
import { deliveryTexts } from './deliveryTexts.ts';
import { detailsTexts } from './detailsTexts.ts';
import { formTexts } from './formTexts.ts';
import { frameTexts } from './frameTexts.ts';
import { orderTypeTexts } from './orderTypeTexts.ts';
import { reviewTexts } from './reviewTexts.ts';
import { settingCodeTexts } from './settingCodeTexts.ts';
import { worksheetTexts } from './worksheetTexts.ts';

const firstTables = {
  common: joinTexts(frameTexts, analyticsNames, agreementTexts),
  adobe: analyticsTexts,
  forms: formTexts,
};

/** What the steps after the first one say. */
const laterTables = [
  settingCodeTexts,
  deliveryTexts,
  coverCostTexts,
  orderTypeTexts,
  worksheetTexts,
  detailsTexts,
  reviewTexts,
] as const;

type Tables = Omit<typeof firstTables, 'common'> & {
  common: typeof firstTables.common & LaterTexts<typeof laterTables>;
};

/** A key that has a text: bare, or with the prefix "adobe:" or "forms:". */
export type TextKey = KeyOf<Tables>;

/**
 * The wizard's texts: `t(key)` for a key that the code names, `t.code(value)` for one that a service sends or that
 * is put together from its codes. That is why the tables also hold texts that no screen names.
 */
export const t = createTexts(
  {
    ...firstTables,
    common: joinTexts(firstTables.common, wording.common),
    adobe: joinTexts(firstTables.adobe, wording.adobe),
  } as unknown as Tables,
  '%{name}',
  laterTables,
);
