/*
 * Shows the restrictions of one record in a RecordsModal, under a title made of its date and id.
 * It loads nothing itself: the fetch state and the way to refresh it belong to the caller and are
 * passed through.
 */
import type { DateArray } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import { FieldsSkeleton } from '@zek/responsive-common-ui/records';
import type { Restriction } from '../../../core/requests/replies/index.ts';
import { RecordsModal } from '../../records/RecordsModal.tsx';
import styles from './HoldingTitle.module.css';
import { HoldingTitle } from './HoldingTitle.tsx';
import { restrictionFields } from './restrictionFields.ts';

interface RestrictionsModalProps {
  record: { id: string; grantDate: DateArray | null };
  restrictions: FetchState<Restriction[]>;
  onRefresh: () => void;
  onClose: () => void;
}

/** The restrictions placed on an award or a lot of shares. */
export function RestrictionsModal({ record, restrictions, onRefresh, onClose }: RestrictionsModalProps) {
  const { id, grantDate } = record;
  // The title needs both a finished load and a date with entries. Otherwise a skeleton of one
  // field stands in its place.
  return (
    <RecordsModal
      title={
        grantDate?.length && !restrictions.isLoading ? (
          <HoldingTitle date={grantDate} id={id} />
        ) : (
          <div className={styles.loading}>
            <FieldsSkeleton numberOfFields={1} />
          </div>
        )
      }
      uniqueId="RestrictionsModal"
      fields={restrictionFields}
      records={restrictions}
      skeletonFields={16}
      onRefresh={onRefresh}
      onClose={onClose}
    />
  );
}
