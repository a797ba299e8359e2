/*
 * Turns the status code of a grant into a translated text for the listings and details that draw
 * it.
 */
import type { Draw } from '#core/records/field.ts';
import type { TextKey } from '#core/texts/index.ts';

/** What a grant's acceptance status reads as. */
const GRANT_STATUS_LABEL: ReadonlyMap<string, TextKey> = new Map([
  ['ACCEPTED', 'holdings.common.grant.status.accepted'],
  ['ACKNOWLEDGED', 'holdings.common.grant.status.acknowledged'],
  ['ACTION_REQUESTED', 'holdings.common.grant.status.actionrequested'],
  ['APPROVED', 'holdings.common.grant.status.approved'],
  ['DECLINED', 'holdings.common.grant.status.declined'],
  ['ELAPSED', 'holdings.common.grant.status.elapsed'],
  ['No', 'holdings.common.grant.status.no'],
  ['PENDING', 'holdings.common.grant.status.pending'],
  ['REJECTED', 'holdings.common.grant.status.rejected'],
  ['Yes', 'holdings.common.grant.status.yes'],
  ['NO_ACTION_TAKEN', 'holdings.common.grant.status.noactiontaken'],
  ['NA', 'common.n_a'],
]);

/** Whether the participant has accepted the grant. */
export const grantStatus: Draw = (value, { t }) => {
  // The lookup is exact and case-sensitive: ACTION_REQUESTED reads "Action Requested". A missing
  // or unknown status finds no label, so undefined is returned and the field stays empty instead
  // of showing the raw code.
  const label = GRANT_STATUS_LABEL.get(String(value));
  return label && t(label);
};
