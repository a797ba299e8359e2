import { type TextKey, t } from '#core/texts/index.ts';
import { ErrorSplash } from '#kit';

export interface LoadFailureProps {
  message?: TextKey;
  onRefresh: () => void;
}

/** Stands in place of what could not be loaded, or of an order that could not be placed. */
export const LoadFailure = ({
  message = 'transaction.api.service.unavailable',
  onRefresh,
}: LoadFailureProps) => (
  <ErrorSplash
    error={t.code(message)}
    btnLabel={t('common.refresh')}
    handleOnRefresh={onRefresh}
    style={{ whiteSpace: 'pre-line' }}
  />
);
