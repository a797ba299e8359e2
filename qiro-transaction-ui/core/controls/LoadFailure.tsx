import { type TextKey, t } from '#core/texts/index.ts';
import { ErrorSplash } from '#kit';

export interface LoadFailureProps {
  message?: TextKey;
  onRefresh: () => void;
  /** The rest of the step shows around it. Otherwise it fills the page. */
  isPart?: boolean;
}

/** Stands in place of what could not be loaded, or of an order that could not be placed. */
export const LoadFailure = ({
  message = 'transaction.api.service.unavailable',
  onRefresh,
  isPart = false,
}: LoadFailureProps) => (
  <ErrorSplash
    error={t.code(message)}
    btnLabel={t('common.refresh')}
    handleOnRefresh={onRefresh}
    style={{ whiteSpace: 'pre-line', ...(isPart && { height: 'auto' }) }}
  />
);
