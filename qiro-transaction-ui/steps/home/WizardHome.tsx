/*
 * Draws what surrounds each step of the wizard and decides from shared state which parts are
 * shown, hidden or inert. A stored failure takes the whole page away and leaves the failure
 * message with its refresh; frame data that is not loaded merely hides the section. Closures work
 * more finely: they turn the header, rail and contacts inert, or drop the steps, as the line's
 * settings have it. The busy flag serves the loader, the inert section and the focus hook alike,
 * so these change together.
 */
import { useWaiting } from '@zek/responsive-common-ui/status';
import { useEffect, useRef } from 'react';
import { useIsBusy } from '#core/controls/busy.ts';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { ModalWindow } from '#core/dialogs/ModalWindow.tsx';
import { useClosures } from '#core/offer/closures.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { noteOrderUnderWay } from '#core/placing/unknownOutcome.ts';
import { useAppSelector } from '#core/state.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { RightRail } from '#steps/right-rail/RightRail.tsx';
import { ClosureNotices } from './ClosureNotices.tsx';
import { ContactFooter } from './ContactFooter.tsx';
import { OrderAlerts } from './OrderAlerts.tsx';
import { StepHeader } from './StepHeader.tsx';
import { StepRoutes } from './StepRoutes.tsx';
import { Toaster } from './Toaster.tsx';
import { useFrameData } from './useFrameData.ts';
import { useRefresh } from './useRefresh.ts';
import { useRejectionWarning } from './useRejectionWarning.ts';
import { useStepFocus } from './useStepFocus.ts';
import styles from './WizardHome.module.css';

/** The frame around every step: what bars a transaction, where the participant stands, and what went wrong. */
export default function WizardHome() {
  const frame = useFrameData();
  const failure = useAppSelector((state) => state.failure);
  // With no dialog in the state this is false, so the page is inert for a dialog only where that
  // dialog fills the screen.
  const isCovered = useAppSelector(({ dialog }) => dialog?.isFullScreen ?? false);
  const refresh = useRefresh(frame.reload);
  const isBusy = useIsBusy();
  const closures = useClosures();
  const { isCash } = useOrder();
  const step = useStepName();
  const isPlaced = useAppSelector(({ order }) => order.placement.status === 'placed');
  // All three have to hold before the contact footer goes: a placed order that is not cash keeps
  // it on the last step, and so does a withdrawal on any earlier step.
  const isCashSent = step === 'finish' && isCash && isPlaced;
  const page = useRef<HTMLElement>(null);
  // A failure unmounts the section and empties the ref. Counting that as "not shown" makes the
  // flag turn true again when the failure is forgotten, which runs the focus effect anew.
  useStepFocus(page, frame.isLoaded && !failure, isBusy);
  useRejectionWarning();

  const isUnderWay = useAppSelector(({ order }) => order.placement.status === 'sending');
  // The arrow hands its result to React, so noteOrderUnderWay has to return either nothing or a
  // cleanup function.
  useEffect(() => noteOrderUnderWay(isUnderWay), [isUnderWay]);
  useWaiting(isUnderWay, t('status.sending.order'));

  return (
    <div className={styles.home} data-version={line.version}>
      {isBusy && <FullScreenLoader />}
      {(failure || frame.hasFailed) && <LoadFailure message={failure?.message} onRefresh={refresh} />}
      <ClosureNotices closures={closures} />
      {!failure && (
        <div id="qirova-transaction-wizard-homepage">
          <ModalWindow step={step} />
          <Toaster />
          {/* Hidden, not gone, while something is asked for again: the step keeps its state. */}
          <section ref={page} className={styles.content} hidden={!frame.isLoaded} inert={isCovered || isBusy}>
            <OrderAlerts />
            <div className={styles.greyable} inert={closures.isClosed}>
              <StepHeader />
              {step !== 'review' && step !== 'finish' && <RightRail />}
            </div>
            {!(closures.isSwitchedOff && line.hidesStepsWhenSwitchedOff) && <StepRoutes />}
            {!isCashSent && (
              <div className={styles.greyable} inert={closures.isClosed && !line.keepsContactsOpen}>
                <ContactFooter />
              </div>
            )}
          </section>
        </div>
      )}
    </div>
  );
}
