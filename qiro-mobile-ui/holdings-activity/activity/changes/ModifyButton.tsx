import { Button } from '@zek/responsive-common-ui';
import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { APP_NAME, HOST_ACTION } from '../../../core/configuration/appConfig.ts';
import { type TextKey, useTexts } from '../../../core/texts/index.ts';
import { line } from '../../../line.ts';
import { useTransactionDisabled } from '../../transactions/useTransactionDisabled.ts';
import { reportButtonClick } from '../activityAnalytics.ts';
import type { Cancellation } from './cancelActivity.ts';

const labels = {
  orders: 'activity.orders.view.details.modify.order',
  cashDisbursements: 'activity.cash.disbursements.view.details.modify.disbursement',
} as const satisfies Record<Cancellation['type'], TextKey>;

/** As in paths, the closing "==" of an encrypted reference stays. */
const queryValue = (reference: string) => encodeURIComponent(reference).replaceAll('%3D', '=');

interface ModifyButtonProps {
  type: Cancellation['type'];
  referenceNumber: string;
}

/** Has the phone app open the transaction wizard, in which the record can be changed. */
export function ModifyButton({ type, referenceNumber }: ModifyButtonProps) {
  const t = useTexts();
  const [isDisabled, showDisabledNotice] = useTransactionDisabled();

  const report = () => reportButtonClick(t, type, labels[type]);
  const openWizard = () =>
    handlePostMessage({
      appName: APP_NAME.TRANSACTION_UI,
      action: HOST_ACTION.OPEN_MODAL,
      value: `/modify?FlowIdentifier=Modify&orderRefNumber=${queryValue(referenceNumber)}`,
    });
  const change = () => (isDisabled ? showDisabledNotice() : openWizard());

  const reportsFirst = type === 'orders' || line.reportsDisbursementChangeFirst;
  const steps = reportsFirst ? [report, change] : [change, report];
  return (
    <Button
      label={t(labels[type])}
      onClick={() => {
        for (const step of steps) step();
      }}
    />
  );
}
