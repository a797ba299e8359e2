import { type TextKey, t } from '#core/texts/index.ts';
import { line } from '#line';

/** What the services let a participant do with a holding, and what it reads as. */
export const HOLDING_ACTION = {
  VIEW_DETAILS: 'holdings.actions.VIEW_DETAILS',
  VIEW_UPDATE_ELECTIONS: 'holdings.actions.VIEW_UPDATE_ELECTIONS',
  VIEW_AGREEMENT: 'holdings.actions.VIEW_AGREEMENT',
  VIEW_RESTRICTIONS: 'holdings.actions.VIEW_RESTRICTIONS',
  ACCEPT_AGREEMENT: 'holdings.actions.ACCEPT_AGREEMENT',
  START_MODEL_TRANSACTION: 'holdings.actions.START_MODEL_TRANSACTION',
  REQUEST_DISBURSEMENT: 'holdings.actions.REQUEST_DISBURSEMENT',
} as const satisfies Record<string, TextKey>;

export type HoldingAction = keyof typeof HOLDING_ACTION;

export const isHoldingAction = (name: string): name is HoldingAction => Object.hasOwn(HOLDING_ACTION, name);

/** What an action reads as in menus, on buttons and in analytics. */
export const actionLabel = (name: string): string =>
  line.actionLabels.get(name) ??
  (isHoldingAction(name) ? t(HOLDING_ACTION[name]) : `holdings.actions.${name}`);
