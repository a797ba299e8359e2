import type { Id } from '@zek/responsive-common-ui/resources';
import { useData } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { useShowDialog } from '../dialogs/holdingDialog.ts';
import type { Holding } from '../holding.ts';
import { actionLabel, isHoldingAction } from './holdingActions.ts';
import type { ActionTable } from './recordActions.ts';
import { useAvailableActions } from './useAvailableActions.ts';
import { useHoldingsAnalytics } from './useHoldingsAnalytics.ts';

/** How the actions of awards, or of shares, are found. */
export interface ActionSource<Item extends Holding> {
  /** The resource that says what the participant may do with each record. */
  actionsResource: 'AWARDS_ACTIONS' | 'SHARES_SUMMARY_ACTIONS';
  /** The name under which the services and the participant know a record. */
  identify: (record: Item) => Id;
}

/** An entry of a record's menu, or a button below its details. */
export interface RecordMenuItem {
  /** What the services call the action. Two actions may read alike. */
  name: string;
  label: string;
  handler: () => void;
}

/** The place in which a record's actions are offered. */
interface Place<Item extends Holding> {
  eventType: 'DROPDOWN_MENU_ACTION_CLICK' | 'DETAILS_ACTION_CLICK';
  table: ActionTable<Item>;
  /** The open tab of the details. */
  tabName?: string;
  /** What actions do that the table lacks. The details page gives none, because it is what they would open. */
  openDetails?: (record: Item) => void;
}

/** Gives the actions that a record offers in a place; each tells analytics before it does anything. */
export function useRecordActions<Item extends Holding>({ actionsResource, identify }: ActionSource<Item>) {
  const dispatch = useAppDispatch();
  const showDialog = useShowDialog();
  const report = useHoldingsAnalytics();
  const { data: available } = useAvailableActions(actionsResource);
  const { startModel } = useData('ASSET_SUMMARY_VALUE');

  function namesOf(record: Item): readonly string[] {
    const own = available.findLast(({ id }) => id === String(identify(record)));
    if (!own) return ['VIEW_DETAILS'];
    // The service for shares doesn't know whether the participant may try out a transaction.
    const canModel = startModel && actionsResource === 'SHARES_SUMMARY_ACTIONS';
    return [...new Set([...own.actions, ...(canModel ? ['START_MODEL_TRANSACTION'] : [])])];
  }

  return (record: Item, { eventType, table, tabName, openDetails }: Place<Item>): RecordMenuItem[] =>
    namesOf(record)
      .filter((action) => openDetails || action !== 'VIEW_DETAILS')
      .map((action) => ({
        name: action,
        label: actionLabel(action),
        handler() {
          report({ eventType, action, tabName });
          const act = (isHoldingAction(action) && table[action]) || openDetails;
          act?.(record, { dispatch, showDialog });
        },
      }));
}
