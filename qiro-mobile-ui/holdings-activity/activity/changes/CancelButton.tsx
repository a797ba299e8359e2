/*
 * Asks for confirmation, has cancelActivity send the cancellation, and turns its outcome into a
 * notice. What is under way or accepted lives in the store, per list, and so outlasts this
 * component, while the open dialog and the last failure are local state. The button, the spinner
 * and the texts are all derived from these two sources.
 */
import { Button, Modal, SpinnerIcon } from '@zek/responsive-common-ui';
import { useWaiting } from '@zek/responsive-common-ui/status';
import { useId, useState } from 'react';
import { findCancellation } from '#core/activity/cancellations.ts';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';
import { unlessSwitchedOff } from '#core/company/unlessSwitchedOff.ts';
import { dismissNotification, notify } from '#core/notifications/notifications.ts';
import { useData } from '#core/resources.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { reportButtonClick } from '../activityAnalytics.ts';
import styles from './CancelButton.module.css';
import { type Cancellation, cancelActivity } from './cancelActivity.ts';
import { cancelTexts } from './cancelTexts.ts';

interface CancelButtonProps {
  cancellation: Cancellation;
  /** Stands below the question. */
  note?: string | false;
  handleCancelled: () => void;
}

/** Cancels a record, once the participant has confirmed it, and closes its details. */
export function CancelButton({ cancellation, note, handleCancelled }: CancelButtonProps) {
  const { list, reference } = cancellation;
  const dispatch = useAppDispatch();
  // Holds the cancellations of the whole list, not just of this record.
  const cancellations = useAppSelector((state) => state.cancellations[list]);
  const [isAsking, setAsking] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const questionId = useId();

  const { title, question, no, yes, outcomes } = cancelTexts[list];
  const isOrder = list === 'ORDERS';
  // For an order, any entry found here blocks the button. For a disbursement, only an accepted one
  // does, or a failure seen by this very component.
  const own = findCancellation(cancellations, useData(list), reference);
  // After a failure, an order can be cancelled again at once, a disbursement only once its details are opened anew.
  const isBlocked = isOrder ? own !== undefined : own?.progress === 'accepted' || hasFailed;
  // Looks at every record of the list: while one order is being cancelled, the dialog of another
  // shows the spinner, too.
  const showsProgress =
    cancellations.some(({ progress }) => progress === 'underWay') &&
    (isOrder || line.showsDisbursementProgress);

  useWaiting(showsProgress, t('common.status.cancelling'));

  // The tap is reported before the check, so it counts even where the dialog is then not opened.
  function ask() {
    reportButtonClick(isOrder ? 'orders' : 'cashDisbursements', title);
    dispatch(unlessSwitchedOff(() => setAsking(true), { isUrgent: true }));
  }

  async function confirm() {
    const outcome = await dispatch(cancelActivity(cancellation));
    // Without an outcome nothing was sent, because the reference is empty or a cancellation of
    // this record was found. The call that did send it closes the dialog.
    if (!outcome) return;
    setAsking(false);
    // An unknown outcome counts as a failure, too.
    setFailed(outcome !== 'accepted');

    // The notice has the record's reference as its id, so an older one about the same record is
    // dismissed before the new one is shown.
    const notice = outcomes[outcome];
    dispatch(dismissNotification(reference));
    dispatch(
      notify({
        id: reference,
        type: outcome === 'accepted' ? 'ok' : 'error',
        title: t.code(notice.title),
        text: t.code(notice.text),
        timeout: notice.timeout,
      }),
    );
    if (outcome === 'accepted') handleCancelled();
  }

  return (
    <>
      <Button label={t.code(title)} onClick={ask} disabled={!reference || isBlocked} />
      <Modal
        show={isAsking}
        onClose={() => setAsking(false)}
        closeOnOutsideClick
        title={t.code(title)}
        aria-describedby={questionId}
      >
        <div id={questionId} className={styles.question}>
          <p>{t.code(question)}</p>
          {note && <p>{note}</p>}
        </div>
        <ButtonRow className={styles.answers}>
          <Button label={t.code(no)} onClick={() => setAsking(false)} />
          <Button
            primary
            label={showsProgress ? <SpinnerIcon className={styles.spinner} alt={t.code(yes)} /> : t.code(yes)}
            aria-disabled={showsProgress}
            onClick={confirm}
          />
        </ButtonRow>
      </Modal>
    </>
  );
}
