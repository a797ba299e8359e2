import { useAppSelector } from '#core/state.ts';
import { type GetText, textsFrom } from './texts.ts';

/** The texts of the content service: `t('titlebar.progress', 3, 10, 30)`. */
export const useTexts = (): GetText => textsFrom(useAppSelector(({ texts }) => texts));
