import { generateId } from '@zek/responsive-common-ui/host';
import { isTransactionWizardDisabled } from '../../core/data/dataUtils.ts';
import { useAppDispatch, useAppSelector } from '../../core/store/mobileStore.ts';
import { dismissNotification, showNotification } from '../../core/store/uiActions.ts';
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
    const id = `TRANSACTION_DISABLED_${generateId()}`;
    dispatch(
      showNotification({
        id,
        type: 'error',
        title: t('common.transaction.disabled.title'),
        text: t('common.transaction.disabled.text'),
        onClick: () => dispatch(dismissNotification(id)),
        timeout: 5,
      }),
    );
  }

  return [isDisabled, showNotice];
}
