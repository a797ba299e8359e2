import { Button, Modal, SpinnerIcon } from '@zek/responsive-common-ui';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { line } from '../../../line.ts';
import { useTransactionDisabled } from '../../transactions/useTransactionDisabled.ts';
import { reportButtonClick } from '../activityAnalytics.ts';
import styles from './CancelButton.module.css';
import { type Cancellation, cancelActivity } from './cancelActivity.ts';
import { cancelTexts, showOutcome } from './showOutcome.ts';

interface CancelButtonProps {
  cancellation: Cancellation;
  /** Stands below the question. */
  note?: string | false;
  handleOnClose: () => void;
}

/** Cancels a record, once the participant has confirmed it, and closes its details. */
export function CancelButton({ cancellation, note, handleOnClose }: CancelButtonProps) {
  const { type, reference } = cancellation;
  const t = useTexts();
  const dispatch = useAppDispatch();
  const cancel = useAppSelector(({ activity }) => activity[type].cancel);
  const [isDisabled, showDisabledNotice] = useTransactionDisabled();
  const [isAsking, setAsking] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const texts = cancelTexts[type];
  const isOrder = type === 'orders';
  const isThisRecord = cancel.reference === reference;
  // An order can be tried again at once, a disbursement when its details are opened again.
  const isBlocked = isOrder ? isThisRecord && cancel.inProgress : hasFailed;
  const showsProgress = cancel.inProgress && (isOrder || line.showsDisbursementProgress);

  function ask() {
    reportButtonClick(t, type, texts);
    if (isDisabled) showDisabledNotice();
    else setAsking(true);
  }

  async function confirm() {
    const isAccepted = await dispatch(cancelActivity(cancellation));
    if (isAccepted === undefined) return;
    setAsking(false);
    setFailed(!isAccepted);
    dispatch(showOutcome(t, cancellation, isAccepted));
    if (isAccepted) handleOnClose();
  }

  return (
    <>
      <Button label={t(texts)} onClick={ask} disabled={isBlocked || (isThisRecord && cancel.success)} />
      <Modal show={isAsking} onClose={() => setAsking(false)} closeOnOutsideClick title={t(texts)}>
        <div className={styles.question}>
          <p>{t(`${texts}.confirmation`)}</p>
          {note && <p>{note}</p>}
        </div>
        <div className={styles.answers}>
          <Button label={t(`${texts}.confirmation.no`)} onClick={() => setAsking(false)} />
          <Button
            primary
            label={showsProgress ? <SpinnerIcon className={styles.spinner} /> : t(`${texts}.confirmation.ok`)}
            disabled={showsProgress}
            onClick={confirm}
          />
        </div>
      </Modal>
    </>
  );
}
