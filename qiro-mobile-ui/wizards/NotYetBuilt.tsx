import { useTexts } from '../core/texts/index.ts';

/** Stands where a wizard or form will be. */
export function NotYetBuilt() {
  const t = useTexts();
  return <p>{t('common.not.yet.available')}</p>;
}
