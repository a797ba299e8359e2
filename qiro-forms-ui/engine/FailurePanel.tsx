import { ErrorSplash } from '@zek/responsive-common-ui';
import { t } from '../texts/index.ts';

/** Stands in place of what could not be loaded or saved. */
export function FailurePanel({ onRefresh }: { onRefresh: () => void }) {
  return (
    <ErrorSplash
      error={t('error.splash.title')}
      btnLabel={t('error.splash.button.label')}
      handleOnRefresh={onRefresh}
    />
  );
}
