import { ErrorMessage } from '@zek/responsive-common-ui';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { FullScreenLoader } from '../engine/FullScreenLoader.tsx';
import { translateFieldError } from '../engine/fields/translateFieldError.ts';
import { formStatus } from '../open-form/formStatus.ts';
import { useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import type { WTaxStep } from '../open-form/sessionVariables.ts';
import { useWireForm } from '../open-form/WireFormContext.ts';
import { t } from '../texts/index.ts';
import { StatementOfUnchanged } from './certification/StatementOfUnchanged.tsx';
import { TaxCertification } from './certification/TaxCertification.tsx';
import { W9TaxCertificationInstructions } from './certification/W9TaxCertificationInstructions.tsx';
import { noticesOf } from './objections.ts';
import { PersonalInformation } from './personal-information/PersonalInformation.tsx';
import { StepNavigation } from './progress/StepNavigation.tsx';
import { WTaxProgressBar } from './progress/WTaxProgressBar.tsx';
import { StepButton } from './StepButton.tsx';
import { SWEEP_NOTICE, SweepNotice } from './SweepNotice.tsx';
import { stepsOf } from './steps.ts';
import { TaxStatus } from './tax-status/TaxStatus.tsx';
import { useSurroundings, useWizard } from './useWizard.ts';
import { VerifyInformation } from './verification/VerifyInformation.tsx';
import { goToStep, leaveStep, showWhatIsMissing, startOver } from './wizard.ts';
import { trackEarlierStep, trackStep, trackSubmission } from './wizardAnalytics.ts';
import page from './wizardPage.module.css';

const SCREENS: Record<WTaxStep, ComponentType> = {
  'personal-info': PersonalInformation,
  'tax-status': TaxStatus,
  'verify-information': VerifyInformation,
  'w-tax-certification': TaxCertification,
  'w9-tax-certification-instructions': W9TaxCertificationInstructions,
  'statement-of-unchanged': StatementOfUnchanged,
};

export interface WTaxWizardProps {
  /** The settings are still to come, and with them the steps. */
  isLoading: boolean;
  /** A W-9 elects a deposit sweep for those who are not enrolled in one. */
  hasSweepElection: boolean;
}

/** Leads the participant from step to step, up to the submission. */
export function WTaxWizard({ isLoading, hasSweepElection }: WTaxWizardProps) {
  const store = useFormsStore();
  const { handleOnNext, isStandalone } = useWireForm();
  const { answers, openModal, closeModal } = useWizard();
  const surroundings = useSurroundings();
  const { wFormStep, showModalId } = useFormsState(({ sessionVariable }) => sessionVariable);
  const [isListOpen, setListOpen] = useState(false);
  const top = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (wFormStep) top.current?.scrollIntoView({ behavior: 'smooth' });
  }, [wFormStep]);

  const steps = stepsOf(answers.wformType);
  const index = steps.findIndex(({ id }) => id === wFormStep);
  const step = steps[index];
  if (!step) return null;

  const Screen = SCREENS[step.id];
  const isLast = index === steps.length - 1;
  const isSweepNoticeDue =
    isLast &&
    answers.wformType === 'W9' &&
    hasSweepElection &&
    surroundings.participant.fdicEnrolled === false;

  async function handOver() {
    await handleOnNext?.();
    if (!isStandalone) startOver(store);
  }

  function leave() {
    // The button is drawn anew only after a press, which the next one may not wait for.
    const state = store.getState();
    if (state.sessionVariable.wFormStep !== wFormStep || formStatus(state) !== 'ready') return;
    closeModal();
    leaveStep(store, handOver);
    if (isLast) trackSubmission();
    else trackStep(index + 1);
  }

  return (
    <>
      <div ref={top}>
        <WTaxProgressBar
          value={index + 1}
          max={steps.length}
          isOpen={isListOpen}
          onToggle={() => setListOpen(!isListOpen && !isLoading)}
        >
          <StepNavigation
            steps={steps}
            currentIndex={index}
            onStepClick={({ id, name }) => {
              goToStep(store, id);
              trackEarlierStep(t(name));
              setListOpen(false);
            }}
          />
        </WTaxProgressBar>
      </div>
      {isLoading ? (
        <FullScreenLoader />
      ) : (
        <>
          <div key={step.id} className={page.step}>
            <h2 className={page.title} tabIndex={-1} ref={takeLostFocus}>
              {t(step.heading[answers.wformType])}
            </h2>
            {[...noticesOf(answers)].map((notice) => (
              <ErrorMessage key={notice} errorMessage={translateFieldError(notice)} />
            ))}
            <Screen />
          </div>
          {/* A button of its own for each step: a key held down on one must not press the next. */}
          <StepButton
            key={`${step.id}-button`}
            label={t(isLast && !isSweepNoticeDue ? 'form:w.tax.button.submit' : step.button)}
            isSubmit={isLast && !isSweepNoticeDue}
            disabled={!step.canContinue(answers, surroundings)}
            hidden={isListOpen || showModalId !== ''}
            onClick={() => {
              if (isSweepNoticeDue) {
                openModal(SWEEP_NOTICE);
                trackStep(index + 1);
              } else {
                leave();
              }
            }}
            onDisabledClick={() => showWhatIsMissing(store, surroundings)}
          />
        </>
      )}
      <SweepNotice onSubmit={leave} />
    </>
  );
}
