/*
 * Gathers the text tables of the app into one resource object and creates from it the text
 * instance, its context provider and the hook that screens use. Key types are derived from the
 * same object, so a text added to a table is known to the compiler at once.
 */
import { createTextContext, createTexts, type TextKey } from '@zek/responsive-common-ui/text';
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

/**
 * The tables are spread into one flat group: if two share a key, the later one wins. Form texts
 * have a group of their own and cannot collide.
 */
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

/** A key of the app's own texts. */
export type MobileTextKey = TextKey<typeof textResources.en>;

/** The texts of the mobile app. Screens read them through `useTexts`. */
export const i18nInstance = createTexts(textResources.en);

export type MobileTexts = typeof i18nInstance;

export const { TextProvider, useTexts } = createTextContext(i18nInstance);
