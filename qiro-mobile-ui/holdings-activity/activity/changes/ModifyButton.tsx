import { Button } from '@zek/responsive-common-ui';
import { unlessSwitchedOff } from '#core/company/unlessSwitchedOff.ts';
import { openTransactionWizard } from '#core/requests/phone.ts';
import { useAppDispatch } from '#core/state.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { line } from '#line';
import { reportButtonClick } from '../activityAnalytics.ts';

const labels = {
  orders: 'activity.orders.view.details.modify.order',
  cashDisbursements: 'activity.cash.disbursements.view.details.modify.disbursement',
} as const satisfies Record<string, TextKey>;

/** Encodes a reference for an address, but leaves the "==" at the end of an encrypted one, as paths do. */
const queryValue = (reference: string) => encodeURIComponent(reference).replaceAll('%3D', '=');

interface ModifyButtonProps {
  type: keyof typeof labels;
  referenceNumber: string;
}

/** Has the phone app open the transaction wizard, in which the record can be changed. */
export function ModifyButton({ type, referenceNumber }: ModifyButtonProps) {
  const dispatch = useAppDispatch();
  const report = () => reportButtonClick(type, labels[type]);
  const open = () =>
    openTransactionWizard(`/modify?FlowIdentifier=Modify&orderRefNumber=${queryValue(referenceNumber)}`);
  const change = () => dispatch(unlessSwitchedOff(open));

  const reportsFirst = type === 'orders' || line.reportsDisbursementChangeFirst;
  const steps = reportsFirst ? [report, change] : [change, report];
  return (
    <Button
      label={t(labels[type])}
      disabled={!referenceNumber}
      onClick={() => {
        for (const step of steps) step();
      }}
    />
  );
}
