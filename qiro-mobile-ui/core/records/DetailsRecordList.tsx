import { IconButton, List } from '@zek/responsive-common-ui';
import { FieldGrid, FieldsSkeleton } from '@zek/responsive-common-ui/records';
import type { FetchState } from '@zek/responsive-common-ui/resources';
import { Picture } from '#core/icons/Picture.ts';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { ListFailure } from '#core/lists/ListFailure.tsx';
import { t } from '#core/texts/index.ts';
import styles from './DetailsRecordList.module.css';
import type { Field } from './field.ts';
import { useFieldContext } from './useFieldContext.ts';

interface RecordActions<Row> {
  /** Called with the record whose "View Details" button was pressed. */
  onView?: (record: Row) => void;
  /** The records that have the button: all, unless it says otherwise. */
  canView?: (record: Row) => boolean;
}

export interface DetailsRecordListProps<Row extends object> extends RecordActions<Row> {
  uniqueId: string;
  fields: readonly Field<Row>[];
  records: FetchState<readonly Row[]>;
  /** Which records show; without it, all. Where none does, nothing is said: the message is for an empty reply. */
  isShown?: (record: Row) => boolean;
  onRefresh: () => void;
  /** How many fields the placeholder shows while the records load. */
  skeletonFields?: number;
}

/** Fetched records below each other, each with all its fields. */
export function DetailsRecordList<Row extends object>({
  uniqueId,
  fields,
  records: { data, isLoading, error },
  isShown = () => true,
  onRefresh,
  skeletonFields = fields.length,
  ...actions
}: DetailsRecordListProps<Row>) {
  return (
    <List
      uniqueId={uniqueId}
      className={styles.list}
      data={data.filter(isShown).map((record) => ({ record }))}
      rowDecorator={<RecordBlock fields={fields} {...actions} />}
      isLoading={isLoading}
      preloaderRenderer={<FieldsSkeleton numberOfFields={skeletonFields} />}
      preloaderFakeRecordCount={1}
      isError={error !== null}
      errorRenderer={<ListFailure onRefresh={onRefresh} />}
      noDataRenderer={data.length === 0 && <InfoMessage label={t('common.empty')} />}
      virtualizedList={false}
      memoScrollPos={false}
      containerStyle={{ height: '100%' }}
    />
  );
}

interface RecordBlockProps<Row extends object> extends RecordActions<Row> {
  fields: readonly Field<Row>[];
  /** The list gives each row its record. */
  record?: Row;
}

function RecordBlock<Row extends object>({
  fields,
  record,
  onView,
  canView = () => true,
}: RecordBlockProps<Row>) {
  const context = useFieldContext();
  if (!record) return null;
  return (
    <div className={styles.record}>
      <FieldGrid fields={fields} record={record} context={context} />
      {onView && canView(record) && (
        <IconButton
          className={styles.view}
          data-testid="view-button"
          iconSrc={Picture.Eye}
          onClick={() => onView(record)}
        >
          {t('common.button.details')}
        </IconButton>
      )}
    </div>
  );
}
