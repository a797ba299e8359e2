import { createTexts } from '@zek/responsive-common-ui/text';
import { adobe, common } from './commonTexts.ts';
import { menuTexts } from './menuTexts.ts';
import { transferTexts } from './transferTexts.ts';
import { validation } from './validationTexts.ts';
import { wTaxTexts } from './wTaxTexts.ts';

/** The texts of the forms, wherever they are embedded. */
export const t = createTexts({
  common,
  form: { ...menuTexts, ...transferTexts, ...wTaxTexts },
  validation,
  adobe,
});

/** A key of any text that needs no values. */
export type TextKey = Parameters<typeof t>[0];

/** A key of what the forms themselves say, such as a label. */
export type FormText = `form:${keyof typeof menuTexts | keyof typeof transferTexts | keyof typeof wTaxTexts}`;

/** What a rule may object to a field. */
export type ValidationKey = keyof typeof validation;
