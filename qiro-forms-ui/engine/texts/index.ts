import { createTexts } from '@zek/responsive-common-ui/text';
import { menuTexts } from '../../menu/texts.ts';
import { transferTexts } from '../../transfers/texts.ts';
import { wTaxTexts } from '../../w-tax/texts.ts';
import { adobe, common } from './commonTexts.ts';
import { validation } from './validationTexts.ts';

/** The texts of the forms, wherever they are embedded. */
export const t = createTexts({
  common,
  form: { ...menuTexts, ...transferTexts, ...wTaxTexts },
  validation,
  adobe,
});

/** A key of a text that needs no values, such as a label. */
export type FormText = `form:${keyof typeof menuTexts | keyof typeof transferTexts | keyof typeof wTaxTexts}`;

/** What a rule may object to a field. */
export type ValidationKey = keyof typeof validation;
