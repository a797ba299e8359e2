/*
 * Asks for the restrictions of one award or lot of shares and lists them with restrictionFields.
 * Until they have arrived, a skeleton stands in for the title as well.
 */
import type { DateArray } from '@zek/responsive-common-ui';
import { FieldsSkeleton } from '@zek/responsive-common-ui/records';
import type { Id } from '@zek/responsive-common-ui/resources';
import { RecordsModal } from '#core/records/RecordsModal.tsx';
import { useResource } from '#core/resources.ts';
import styles from './HoldingTitle.module.css';
import { HoldingTitle } from './HoldingTitle.tsx';
import { restrictionFields } from './restrictionFields.ts';

interface RestrictionsModalProps {
  /**
   * Names the resource to ask; the fields are the same for both.
   */
  resource: 'GRANT_RESTRICTIONS' | 'SHARE_RESTRICTIONS';
  id: Id;
  date: DateArray | null;
  onClose: () => void;
}

/** The restrictions placed on an award or a lot of shares. */
export function RestrictionsModal({ resource, id, date, onClose }: RestrictionsModalProps) {
  // The id goes into the request as it is, and it is also what the title shows.
  const restrictions = useResource(resource, { id });
  return (
    <RecordsModal
      title={
        restrictions.isLoading ? (
          <div className={styles.loading}>
            <FieldsSkeleton numberOfFields={1} />
          </div>
        ) : (
          <HoldingTitle date={date} id={id} />
        )
      }
      uniqueId="RestrictionsModal"
      fields={restrictionFields}
      records={restrictions}
      skeletonFields={16}
      onRefresh={restrictions.reload}
      onClose={onClose}
    />
  );
}
