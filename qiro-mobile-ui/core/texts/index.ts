import { settingCodeTexts } from '@zek/responsive-common-ui/setting-codes';
import {
  createTexts,
  joinTexts,
  type TextKey as KeyOf,
  type LaterTexts,
} from '@zek/responsive-common-ui/text';
import { activityTexts } from '#core/activity/activityTexts.ts';
import { awardTexts } from '#core/holdings/awardTexts.ts';
import { holdingsTexts } from '#core/holdings/holdingsTexts.ts';
import { shareTexts } from '#core/holdings/shareTexts.ts';
import { commonTexts } from './commonTexts.ts';
import { serviceTexts } from './serviceTexts.ts';

const firstTable = joinTexts(commonTexts, holdingsTexts, serviceTexts);

/** The first screen, the holdings summary, needs none of them: they are read once another text is asked for. */
const laterTables = [activityTexts, awardTexts, shareTexts, settingCodeTexts] as const;

type Tables = { common: typeof firstTable & LaterTexts<typeof laterTables> };

/** A key that has a text. */
export type TextKey = KeyOf<Tables>;

/**
 * The texts of the mobile app, to which its wizards add theirs: `t(key)` for a key that the code names, `t.code(value)`
 * for one that a service sends.
 */
export const t = createTexts({ common: firstTable } as unknown as Tables, '{{name}}', laterTables);
