import { unlessSwitchedOff } from '#core/company/unlessSwitchedOff.ts';
import type { Award, Share } from '#core/holdings/holdingsResources.ts';
import { openTransactionWizard, openWizard, tellPhone } from '#core/requests/phone.ts';
import type { AppDispatch } from '#core/state.ts';
import { getEsppWizardLinkById, getOgcWizardLink } from '#core/wizards/wizardLinks.ts';
import { line } from '#line';
import type { ShowDialog } from '../dialogs/holdingDialog.ts';
import { downloadAgreement } from './downloadAgreement.ts';
import type { HoldingAction } from './holdingActions.ts';

interface ActionTools {
  dispatch: AppDispatch;
  showDialog: ShowDialog;
}

/**
 * What the actions that the services offer for a record do, in a menu or as buttons. One that is missing here opens
 * the record's details from a menu, and does nothing as a button.
 */
export type ActionTable<Item> = Readonly<{
  [Action in HoldingAction]?: (record: Item, tools: ActionTools) => void;
}>;

const startTransaction = (_: unknown, { dispatch }: ActionTools) =>
  dispatch(unlessSwitchedOff(() => openTransactionWizard()));

export const awardActions: ActionTable<Award> = {
  ACCEPT_AGREEMENT: ({ id }) => openWizard(getOgcWizardLink(id)),
  VIEW_AGREEMENT: ({ id }, { dispatch, showDialog }) =>
    line.downloadsAgreements ? dispatch(downloadAgreement(id)) : showDialog({ kind: 'agreement' }),
  START_MODEL_TRANSACTION: startTransaction,
  VIEW_UPDATE_ELECTIONS: () => tellPhone('open', '/activity/tax-payment-elections'),
  VIEW_RESTRICTIONS: ({ id, grantDate }, { showDialog }) =>
    showDialog({ kind: 'restrictions', resource: 'GRANT_RESTRICTIONS', id, date: grantDate }),
};

/** For details of awards that nobody exercises: the transaction wizard opens, and says itself if it is switched off. */
export const awardActionsUnchecked: ActionTable<Award> = {
  ...awardActions,
  START_MODEL_TRANSACTION: () => openTransactionWizard(),
};

export const awardShareActions: ActionTable<Share> = {
  START_MODEL_TRANSACTION: startTransaction,
  VIEW_RESTRICTIONS: ({ unitNumber, purchaseDate }, { showDialog }) =>
    showDialog({
      kind: 'restrictions',
      resource: 'SHARE_RESTRICTIONS',
      id: unitNumber,
      date: purchaseDate,
    }),
};

export const shareActions: ActionTable<Share> = {
  ...awardShareActions,
  VIEW_UPDATE_ELECTIONS: ({ unitNumber }) => openWizard(getEsppWizardLinkById(unitNumber)),
};
