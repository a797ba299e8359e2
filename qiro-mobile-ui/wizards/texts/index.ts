import { joinTexts, type TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { t as appTexts } from '#core/texts/index.ts';
import { esppWizardTexts } from './esppWizardTexts.ts';
import { formTexts } from './formTexts.ts';
import { taxWizardTexts } from './taxWizardTexts.ts';
import { wizardTexts } from './wizardTexts.ts';

const tables = { common: joinTexts(wizardTexts, esppWizardTexts, taxWizardTexts), forms: formTexts };

/** A key that has a text in the wizards. */
export type TextKey = KeyOf<typeof tables>;

/** The texts of the whole app with those of its wizards, which load with the first of them. */
export const t = appTexts.add(tables);
