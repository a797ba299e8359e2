import { createTextContext, createTexts, type TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { activityTexts } from './activityTexts.ts';
import { awardTexts } from './awardTexts.ts';
import { commonTexts } from './commonTexts.ts';
import { esppWizardTexts } from './esppWizardTexts.ts';
import { formTexts } from './formTexts.ts';
import { holdingsTexts } from './holdingsTexts.ts';
import { serviceTexts } from './serviceTexts.ts';
import { shareTexts } from './shareTexts.ts';
import { taxWizardTexts } from './taxWizardTexts.ts';
import { wizardTexts } from './wizardTexts.ts';

export const textResources = {
  en: {
    common: {
      ...commonTexts,
      ...activityTexts,
      ...holdingsTexts,
      ...awardTexts,
      ...shareTexts,
      ...wizardTexts,
      ...esppWizardTexts,
      ...taxWizardTexts,
      ...serviceTexts,
    },
    forms: formTexts,
  },
};

/** A key that has a text. */
export type TextKey = KeyOf<typeof textResources.en>;

/** The texts of the mobile app. Screens get them from `useTexts`, other code as an argument. */
export const i18nInstance = createTexts(textResources.en);

export type Translate = typeof i18nInstance;

export const { TextProvider, useTexts } = createTextContext(i18nInstance);
