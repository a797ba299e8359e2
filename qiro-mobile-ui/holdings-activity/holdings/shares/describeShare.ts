import type { Row } from '@zek/responsive-common-ui/resources';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { SHARE_PRODUCT_TYPE } from '#core/holdings/shareTypes.ts';
import { line } from '#line';

/**
 * The rows that the details of delivered shares show. The service may send those of other lots too: only the one
 * about these shares shows, with the amounts of their listing. Where none is about them, all show as they came.
 */
export function describeShare(share: Share, rows: readonly Row[]): Row[] {
  const own =
    line.repeatsListedShares &&
    rows.find(({ unitNumber }) => String(unitNumber) === String(share.unitNumber));
  return own
    ? [{ ...own, ...share }]
    : rows.map((row) => ({ ...row, type: row.type || SHARE_PRODUCT_TYPE.AWARDS }));
}
