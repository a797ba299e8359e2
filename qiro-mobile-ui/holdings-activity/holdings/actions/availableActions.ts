import { lruMemoize } from 'reselect';
import type { HoldingActions } from '../../../core/requests/replies/index.ts';
import type { MobileStoreState } from '../../../core/store/mobileStore.ts';
import { HOLDING_ACTION } from './holdingActions.ts';

const createIndex = () =>
  lruMemoize((replies: readonly HoldingActions[], more: string | undefined) => {
    const entries = replies.map(({ id, actions }) => {
      const names = more ? [...actions, more] : actions;
      return [String(id), [...new Set(names)]] as const;
    });
    return new Map(entries);
  });

const indexAwards = createIndex();
const indexShares = createIndex();

/** What the participant may do with each award or lot of shares, by the name that the services know it by. */
export function selectAvailableActions(
  { core, holdings: { awards, shares } }: MobileStoreState,
  resource: 'AWARDS_ACTIONS' | 'SHARES_SUMMARY_ACTIONS',
): ReadonlyMap<string, readonly string[]> {
  if (resource === 'AWARDS_ACTIONS') return indexAwards(awards.availableActions.data, undefined);
  // The service for shares doesn't know whether the participant may try out a transaction.
  const canModel = core.assetSummaryValue.data.startModel === true;
  return indexShares(
    shares.availableActions.data,
    canModel ? HOLDING_ACTION.START_MODEL_TRANSACTION : undefined,
  );
}
