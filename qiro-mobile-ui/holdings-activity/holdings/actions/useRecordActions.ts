import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { useTransactionDisabled } from '../../transactions/useTransactionDisabled.ts';
import type { Holding, HoldingsFamily } from '../holding.ts';
import { useHoldingsAnalytics } from '../useHoldingsAnalytics.ts';
import { actionLabel } from './actionLabel.ts';
import { selectAvailableActions } from './availableActions.ts';
import { HOLDING_ACTION, type HoldingAction } from './holdingActions.ts';
import { type ActionTable, openTransactionWizard } from './recordActions.ts';

/** An entry of a record's menu, or a button below its details. */
export interface RecordMenuItem {
  /** What the services call the action. Two actions may read alike. */
  name: string;
  label: string;
  handler: () => void;
}

/** The place in which a record's actions are offered. */
interface Place<Row extends Holding> {
  eventType: 'DROPDOWN_MENU_ACTION_CLICK' | 'DETAILS_ACTION_CLICK';
  table: ActionTable<Row>;
  /** For the actions that the table lacks. Where it is missing, the details are open already. */
  openDetails?: (record: Row) => void;
}

const isKnown = (action: string): action is HoldingAction => Object.hasOwn(HOLDING_ACTION, action);

/** Gives the actions that a record offers in a place; each tells analytics before it does anything. */
export function useRecordActions<Row extends Holding>({ actionsResource, identify }: HoldingsFamily<Row>) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const report = useHoldingsAnalytics();
  const [isDisabled, showNotice] = useTransactionDisabled();
  const available = useAppSelector((state) => selectAvailableActions(state, actionsResource));
  const tools = { dispatch, startTransaction: isDisabled ? showNotice : openTransactionWizard };

  return (record: Row, { eventType, table, openDetails }: Place<Row>): RecordMenuItem[] => {
    const actions = available.get(String(identify(record))) ?? [HOLDING_ACTION.VIEW_DETAILS];
    return actions
      .filter((action) => openDetails || action !== HOLDING_ACTION.VIEW_DETAILS)
      .map((action) => ({
        name: action,
        label: actionLabel(t, action),
        handler() {
          report({ eventType, action });
          const act = (isKnown(action) && table[action]) || openDetails;
          act?.(record, tools);
        },
      }));
  };
}
