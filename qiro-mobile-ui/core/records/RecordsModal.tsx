/*
 * Joins the dialog and the record list: `title` and `onClose` go to the dialog, the rest to the
 * list, so loading, failure and empty replies show inside the open dialog.
 */
import { DetailsRecordList, type DetailsRecordListProps } from './DetailsRecordList.tsx';
import { ScrollingModal, type ScrollingModalProps } from './ScrollingModal.tsx';

type RecordsModalProps<Row extends object> = DetailsRecordListProps<Row> &
  Pick<ScrollingModalProps, 'title' | 'onClose'>;

/** Fetched records in a dialog. */
export function RecordsModal<Row extends object>({ title, onClose, ...list }: RecordsModalProps<Row>) {
  return (
    <ScrollingModal title={title} onClose={onClose}>
      <DetailsRecordList {...list} />
    </ScrollingModal>
  );
}
