import { t } from '#core/texts/index.ts';
import { InfoMessage, type InfoMessageProps } from './InfoMessage.tsx';

interface EmptyListProps extends Pick<InfoMessageProps, 'style'> {
  /** What the list would show, such as "Open Orders". */
  label: string;
  isFilterApplied?: boolean;
}

/** Says why a list has no records: there are none, or none pass the filter. */
export function EmptyList({ label, isFilterApplied = false, style }: EmptyListProps) {
  return (
    <InfoMessage
      label={isFilterApplied ? t('common.filter.no.records') : t('common.empty.list', { label })}
      style={style}
    />
  );
}
