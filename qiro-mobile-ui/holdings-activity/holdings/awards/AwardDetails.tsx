import type { Award } from '../../../core/requests/replies/index.ts';
import type { DetailsViewProps } from '../holding.ts';

/** Stands in until the details of the awards are built. */
export default function AwardDetails({ record }: DetailsViewProps<Award>) {
  return record.planID;
}
