import { generateId } from '@zek/responsive-common-ui/host';
import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import { notify } from '#core/notifications/notifications.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { retryCompanySettings } from './retryCompanySettings.ts';

/**
 * Starts, changes or cancels a transaction, unless the company has switched transactions off: then a notice says so.
 * While its settings are not known, only what `isUrgent` starts, such as a cancellation: the order may be executed
 * before they come.
 */
export const unlessSwitchedOff =
  (start: () => void, { isUrgent = false } = {}): AppThunk =>
  (dispatch, getState) => {
    const { data: settings } = resources.select(getState(), 'COMPANY_SETTINGS');
    const isSwitchedOff = line.canSwitchTransactionsOff
      ? settings?.includes(COMPANY_SETTING.TRANSACTIONS_OFF)
      : false;
    const isHeldBack = isSwitchedOff ?? !isUrgent;
    if (!isHeldBack) {
      start();
      return;
    }
    dispatch(retryCompanySettings());
    dispatch(
      notify({
        id: `TRANSACTION_DISABLED_${generateId()}`,
        type: 'error',
        title: t('common.transaction.disabled.title'),
        text: t(isSwitchedOff ? 'common.transaction.disabled.text' : 'common.transaction.unknown.text'),
        timeout: 5,
      }),
    );
  };
