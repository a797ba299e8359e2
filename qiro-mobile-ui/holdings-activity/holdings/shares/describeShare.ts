import type { Row } from '@zek/responsive-common-ui/resources';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { SHARE_PRODUCT_TYPE } from '#core/holdings/shareTypes.ts';
import { line } from '#line';

/**
 * What the details of delivered shares show: of the service's rows the one about these shares, with the amounts
 * that their listing shows; all rows where none is about them.
 */
export function describeShare(share: Share, rows: readonly Row[]): Row[] {
  const own =
    line.repeatsListedShares &&
    rows.find(({ unitNumber }) => String(unitNumber) === String(share.unitNumber));
  return own
    ? [{ ...own, ...share }]
    : rows.map((row) => ({ ...row, type: row.type || SHARE_PRODUCT_TYPE.AWARDS }));
}
