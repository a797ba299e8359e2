import type { DateArray } from '@zek/responsive-common-ui';
import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { APP_NAME, HOST_ACTION, MOBILE_ROUTE } from '../../../core/configuration/appConfig.ts';
import type { Award, Share } from '../../../core/requests/replies/index.ts';
import type { AppDispatch } from '../../../core/store/mobileStore.ts';
import {
  toggleAgreementModal,
  toggleRestrictionsModal,
  updateRestrictionSessionData,
} from '../../../core/store/uiActions.ts';
import { openWizard } from '../../../core/wizards/openWizard.ts';
import { getEsppWizardLinkById, getOgcWizardLink } from '../../../core/wizards/wizardLinks.ts';
import { line } from '../../../line.ts';
import { downloadAgreement } from './downloadAgreement.ts';
import type { HoldingAction } from './holdingActions.ts';

interface ActionTools {
  dispatch: AppDispatch;
  /** Opens the transaction wizard, or says that the company has switched transactions off. */
  startTransaction: () => void;
}

/**
 * What the actions that the services offer for a record do in one place of the screen. An action that is
 * missing opens the record's details in a menu, and does nothing as a button.
 */
export type ActionTable<Row> = Readonly<
  Partial<Record<HoldingAction, (record: Row, tools: ActionTools) => void>>
>;

export const openTransactionWizard = () =>
  handlePostMessage({ appName: APP_NAME.TRANSACTION_UI, action: HOST_ACTION.OPEN_MODAL });

function showRestrictions(dispatch: AppDispatch, restrictionId: string, restrictionGrantDate: DateArray) {
  dispatch(updateRestrictionSessionData({ restrictionGrantDate, restrictionId }));
  dispatch(toggleRestrictionsModal());
}

export const awardActions: ActionTable<Award> = {
  ACCEPT_AGREEMENT: ({ id }) => openWizard(getOgcWizardLink(id)),
  VIEW_AGREEMENT: ({ id }, { dispatch }) =>
    dispatch(line.downloadsAgreements ? downloadAgreement(id) : toggleAgreementModal()),
  START_MODEL_TRANSACTION: (_, { startTransaction }) => startTransaction(),
  VIEW_UPDATE_ELECTIONS: () =>
    handlePostMessage({
      appName: APP_NAME.MOBILE_UI,
      action: HOST_ACTION.OPEN_WINDOW,
      value: MOBILE_ROUTE.ACTIVITY_TAX_PAYMENT_ELECTIONS,
    }),
  VIEW_RESTRICTIONS: ({ id, grantDate }, { dispatch }) => showRestrictions(dispatch, id, grantDate),
};

/** The details of awards that nobody exercises leave it to the transaction wizard to refuse. */
export const awardActionsUnchecked: ActionTable<Award> = {
  ...awardActions,
  START_MODEL_TRANSACTION: openTransactionWizard,
};

export const awardShareActions: ActionTable<Share> = {
  START_MODEL_TRANSACTION: (_, { startTransaction }) => startTransaction(),
  VIEW_RESTRICTIONS: ({ unitNumber, purchaseDate }, { dispatch }) =>
    showRestrictions(dispatch, unitNumber, purchaseDate),
};

export const shareActions: ActionTable<Share> = {
  ...awardShareActions,
  VIEW_UPDATE_ELECTIONS: ({ unitNumber }) => openWizard(getEsppWizardLinkById(unitNumber)),
};
