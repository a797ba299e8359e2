/*
 * Pairs a flag from the company settings with a function that raises an error notice. Nothing is
 * stopped here: the caller has to check the flag and call showNotice instead of starting the
 * transaction.
 */
import { generateId } from '@zek/responsive-common-ui/host';
import { isTransactionWizardDisabled } from '../../core/data/dataUtils.ts';
import { useAppDispatch, useAppSelector } from '../../core/store/mobileStore.ts';
import { notify } from '../../core/store/notify.ts';
import { useTexts } from '../../core/texts/index.ts';
import { line } from '../../line.ts';

/** Whether the company has switched transactions off, and what then tells the participant so. */
export function useTransactionDisabled(): [isDisabled: boolean, showNotice: () => void] {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const isDisabled = useAppSelector(
    ({ core }) => line.canStopTransactions && isTransactionWizardDisabled(core.companySettings.data),
  );

  function showNotice() {
    // A fresh id for each call keeps repeated notices apart.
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

  // showNotice is a new function at each render, which matters where it is a dependency of an
  // effect.
  return [isDisabled, showNotice];
}
