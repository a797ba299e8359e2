import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { t } from '#core/texts/index.ts';

/** Stands where a wizard or form will be. */
export function NotYetBuilt() {
  return <InfoMessage label={t('common.not.yet.available')} style={{ height: '100vh' }} />;
}
