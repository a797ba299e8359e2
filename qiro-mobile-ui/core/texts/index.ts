import {
  createTextContext,
  createTexts,
  joinTexts,
  type TextKey as KeyOf,
} from '@zek/responsive-common-ui/text';
import { activityTexts } from '#core/activity/activityTexts.ts';
import { awardTexts } from '#core/holdings/awardTexts.ts';
import { holdingsTexts } from '#core/holdings/holdingsTexts.ts';
import { shareTexts } from '#core/holdings/shareTexts.ts';
import { commonTexts } from './commonTexts.ts';
import { serviceTexts } from './serviceTexts.ts';

export const textResources = {
  en: {
    common: joinTexts(commonTexts, activityTexts, holdingsTexts, awardTexts, shareTexts, serviceTexts),
  },
};

/** A key that has a text. */
export type TextKey = KeyOf<typeof textResources.en>;

/**
 * The texts of the mobile app, to which its wizards add theirs. Screens get them from `useTexts`, other code as an
 * argument.
 */
export const i18nInstance = createTexts(textResources.en);

export type Translate = typeof i18nInstance;

export const { TextProvider, useTexts } = createTextContext(i18nInstance);
