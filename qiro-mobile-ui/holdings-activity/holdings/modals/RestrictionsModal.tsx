import type { DateArray } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import type { Restriction } from '../../../core/requests/replies/index.ts';

interface RestrictionsModalProps {
  record: { id: string; grantDate: DateArray | null };
  restrictions: FetchState<Restriction[]>;
  onRefresh: () => void;
  onClose: () => void;
}

/** Stands in until the dialog with a holding's restrictions is built. */
export function RestrictionsModal({ record, onClose }: RestrictionsModalProps) {
  return (
    <button type="button" onClick={onClose}>
      {record.id}
    </button>
  );
}
