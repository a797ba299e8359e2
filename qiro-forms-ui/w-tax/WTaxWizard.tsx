/*
 * Shows the current step of the tax form with its progress bar and its button, and moves on when
 * that button is pressed. The name of the step is kept in the forms store, while the list of steps
 * is worked out from the answers at each render, so the number of a step and which one is last can
 * change as answers change. A press goes through leave, which moves the store on and passes handIn
 * along for the submission. On a W-9 with a deposit sweep, the last press opens SweepNotice first,
 * and the button there calls leave.
 */
import { ErrorMessage } from '@zek/responsive-common-ui';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { incompleteBefore, stepsTaken } from '@zek/responsive-common-ui/steps';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { FullScreenLoader } from '../engine/FullScreenLoader.tsx';
import { translateFieldError } from '../engine/fields/translateFieldError.ts';
import { formStatus } from '../open-form/formStatus.ts';
import { useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import { useWireForm } from '../open-form/WireFormContext.ts';
import { t } from '../texts/index.ts';
import { noticesOf } from './objections.ts';
import { StepNavigation } from './progress/StepNavigation.tsx';
import { WTaxProgressBar } from './progress/WTaxProgressBar.tsx';
import { StepButton } from './StepButton.tsx';
import { SweepNotice } from './SweepNotice.tsx';
import { STEPS } from './steps.ts';
import { useWizard } from './useWizard.ts';
import { goToStep, leaveStep, showWhatIsMissing, startOver } from './wizardActions.ts';
import { trackEarlierStep, trackStep, trackSubmission } from './wizardAnalytics.ts';
import page from './wizardPage.module.css';

export interface WTaxWizardProps {
  /** The settings are still loading. A loader stands in place of the steps until they are there. */
  isLoading: boolean;
  /** A W-9 elects a deposit sweep for those who are not enrolled in one. */
  hasSweepElection: boolean;
}

/** Leads the participant from step to step, up to the submission. */
export function WTaxWizard({ isLoading, hasSweepElection }: WTaxWizardProps) {
  const store = useFormsStore();
  const { handleOnNext, isStandalone } = useWireForm();
  const { openModal, closeModal, ...journey } = useWizard();
  const { answers, participant } = journey;
  const { wFormStep, showModalId } = useFormsState(({ sessionVariable }) => sessionVariable);
  const [isListOpen, setListOpen] = useState(false);
  const top = useRef<HTMLDivElement>(null);

  // The button is at the bottom of the view, so without this a new step could come up scrolled
  // down to its end.
  useEffect(() => {
    if (wFormStep) top.current?.scrollIntoView({ behavior: 'smooth' });
  }, [wFormStep]);

  // A form that was kept and is shown again may have lost what an earlier step asks for.
  const missing = isLoading ? undefined : incompleteBefore(STEPS, wFormStep, journey)?.name;
  // A layout effect runs before the browser paints, and the render returns null in the meantime,
  // so the step that was kept does not flash up. A form kept on the last step with an empty tax id
  // goes back to the step that asks for it.
  useLayoutEffect(() => {
    if (missing) goToStep(store, missing);
  }, [store, missing]);

  const steps = stepsTaken(STEPS, journey);
  // The index is -1 when the answers no longer call for the step in the store. Then step is
  // undefined and nothing is drawn.
  const index = steps.findIndex(({ name }) => name === wFormStep);
  const step = steps[index];
  if (!step || missing) return null;

  const { Screen } = step;
  const number = index + 1;
  const isLast = number === steps.length;
  // Compares with false, because an enrollment of null is unknown and must not bring up the
  // notice.
  const isSweepNoticeDue =
    isLast && answers.wformType === 'W9' && hasSweepElection && participant.fdicEnrolled === false;
  const isSubmit = isLast && !isSweepNoticeDue;

  // The host comes first. If its handler fails, the await throws and the answers are not reset. A
  // standalone form is not started over.
  async function handIn() {
    await handleOnNext?.();
    if (!isStandalone) startOver(store);
  }

  function leave() {
    // A second press can come before the button is drawn anew.
    const state = store.getState();
    // Compares the step as drawn with the store as it is now. After a first press the store
    // already names another step, or its status is no longer ready, and the second press ends
    // here.
    if (state.sessionVariable.wFormStep !== wFormStep || formStatus(state) !== 'ready') return;
    // The notice calls this function too, so its dialog may still be open.
    closeModal();
    leaveStep(store, handIn);
    // Both values belong to this render, so they still describe the step that was left, although
    // the store has moved on.
    if (isLast) trackSubmission();
    else trackStep(number);
  }

  return (
    <>
      <div ref={top}>
        <WTaxProgressBar
          value={number}
          max={steps.length}
          isOpen={isListOpen}
          onToggle={() => setListOpen(!isListOpen && !isLoading)}
        >
          <StepNavigation
            steps={steps}
            currentIndex={index}
            onStepClick={({ name, title }) => {
              goToStep(store, name);
              trackEarlierStep(t(title));
              setListOpen(false);
            }}
          />
        </WTaxProgressBar>
      </div>
      {isLoading ? (
        <FullScreenLoader />
      ) : (
        <>
          <div key={step.name} className={page.step}>
            <h2 className={page.title} tabIndex={-1} ref={takeLostFocus}>
              {t(step.heading[answers.wformType])}
            </h2>
            {noticesOf(answers).map((notice) => (
              <ErrorMessage key={notice} errorMessage={translateFieldError(notice)} />
            ))}
            <Screen />
          </div>
          {/* A button of its own for each step: a key held down on one must not press the next. */}
          <StepButton
            key={`${step.name}-button`}
            label={t(isSubmit ? 'form:w.tax.button.submit' : step.button)}
            isSubmit={isSubmit}
            disabled={!step.isComplete(journey)}
            hidden={isListOpen || showModalId !== ''}
            onClick={() => {
              // The notice closes the last step without handing it in. It is tracked as "step 5:
              // complete" here when there are five steps, and the click on submit follows from
              // leave.
              if (isSweepNoticeDue) {
                openModal('MODAL_W9_FDIC');
                trackStep(number);
              } else {
                leave();
              }
            }}
            onDisabledClick={() => showWhatIsMissing(store)}
          />
        </>
      )}
      <SweepNotice onSubmit={leave} />
    </>
  );
}
