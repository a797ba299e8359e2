import { settingCodeTexts } from '@zek/responsive-common-ui/setting-codes';
import { createTexts, joinTexts, type TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { activityTexts } from '#core/activity/activityTexts.ts';
import { awardTexts } from '#core/holdings/awardTexts.ts';
import { holdingsTexts } from '#core/holdings/holdingsTexts.ts';
import { shareTexts } from '#core/holdings/shareTexts.ts';
import { commonTexts } from './commonTexts.ts';
import { serviceTexts } from './serviceTexts.ts';

const tables = {
  common: joinTexts(
    commonTexts,
    activityTexts,
    holdingsTexts,
    awardTexts,
    shareTexts,
    serviceTexts,
    settingCodeTexts(),
  ),
};

/** A key that has a text. */
export type TextKey = KeyOf<typeof tables>;

/**
 * The texts of the mobile app, to which its wizards add theirs: `t(key)` for a key that the code names, `t.code(value)`
 * for one that a service sends.
 */
export const t = createTexts(tables);
