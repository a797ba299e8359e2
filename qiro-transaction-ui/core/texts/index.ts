import { createTexts, joinTexts, type TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { wording } from '#wording';
import { agreementTexts } from './agreementTexts.ts';
import { analyticsNames } from './analyticsNames.ts';
import { analyticsTexts } from './analyticsTexts.ts';
import { coverCostTexts } from './coverCostTexts.ts';
import { deliveryTexts } from './deliveryTexts.ts';
import { detailsTexts } from './detailsTexts.ts';
import { formTexts } from './formTexts.ts';
import { frameTexts } from './frameTexts.ts';
import { helpLinks } from './helpLinks.ts';
import { orderTypeTexts } from './orderTypeTexts.ts';
import { reviewTexts } from './reviewTexts.ts';
import { settingCodeTexts } from './settingCodeTexts.ts';
import { worksheetTexts } from './worksheetTexts.ts';

const tables = {
  common: joinTexts(
    frameTexts,
    settingCodeTexts,
    analyticsNames,
    deliveryTexts,
    coverCostTexts,
    orderTypeTexts,
    helpLinks,
    worksheetTexts,
    agreementTexts,
    detailsTexts,
    reviewTexts,
  ),
  adobe: analyticsTexts,
  forms: formTexts,
};

/** A key that has a text: bare, or with the prefix "adobe:" or "forms:". */
export type TextKey = KeyOf<typeof tables>;

/**
 * The wizard's texts: `t(key)` for a key that the code names, `t.code(value)` for one that a service sends or that
 * is put together from its codes.
 */
export const t = createTexts(
  {
    ...tables,
    common: joinTexts(tables.common, wording.common),
    adobe: joinTexts(tables.adobe, wording.adobe),
  } as typeof tables,
  '%{name}',
);
