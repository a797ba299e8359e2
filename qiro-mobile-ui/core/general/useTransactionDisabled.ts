/*
 * Joins the line's own switch with the company's loaded settings into one flag, and pairs it with
 * a function that puts up an error notice. The hook blocks nothing itself: the caller has to check
 * the flag and call the function.
 */
import { generateId } from '@zek/responsive-common-ui/host';
import { useAppDispatch } from '#core/store/mobileStore.ts';
import { notify } from '#core/store/notifications.ts';
import { useData } from '#core/store/resources.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { hasSetting } from './companySettings.ts';

/** Whether the company has switched transactions off, and what then tells the participant so. */
export function useTransactionDisabled(): [isDisabled: boolean, showNotice: () => void] {
  const dispatch = useAppDispatch();
  const settings = useData('COMPANY_SETTINGS');
  const isDisabled = line.canStopTransactions && hasSetting(settings, 'TRANSACTIONS_DISABLED');

  // The generated part gives each call its own id, apart from that of earlier notices.
  function showNotice() {
    dispatch(
      notify({
        id: `TRANSACTION_DISABLED_${generateId()}`,
        type: 'error',
        title: t('common.transaction.disabled.title'),
        text: t('common.transaction.disabled.text'),
        timeout: 5,
      }),
    );
  }

  return [isDisabled, showNotice];
}
