import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { useTexts } from '#core/texts/index.ts';

/** Stands where a wizard or form will be. */
export function NotYetBuilt() {
  const t = useTexts();
  return <InfoMessage label={t('common.not.yet.available')} style={{ height: '100vh' }} />;
}
