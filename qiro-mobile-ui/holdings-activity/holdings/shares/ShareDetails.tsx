import type { Share } from '../../../core/requests/replies/index.ts';
import type { DetailsViewProps } from '../holding.ts';

/** Stands in until the details of the shares are built. */
export default function ShareDetails({ record }: DetailsViewProps<Share>) {
  return record.unitNumber;
}
