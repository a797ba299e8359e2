import {
  createTextContext,
  createTexts,
  joinTexts,
  type TextKey as KeyOf,
} from '@zek/responsive-common-ui/text';
import { textResources } from '#core/texts/index.ts';
import { esppWizardTexts } from './esppWizardTexts.ts';
import { formTexts } from './formTexts.ts';
import { taxWizardTexts } from './taxWizardTexts.ts';
import { wizardTexts } from './wizardTexts.ts';

const resources = {
  common: joinTexts(textResources.en.common, wizardTexts, esppWizardTexts, taxWizardTexts),
  forms: formTexts,
};

/** A key that has a text in the wizards. */
export type TextKey = KeyOf<typeof resources>;

/** The texts of the whole app with those of its wizards and forms, which load with the first of them. */
export const i18nInstance = createTexts(resources);

export type Translate = typeof i18nInstance;

export const { useTexts } = createTextContext(i18nInstance);
