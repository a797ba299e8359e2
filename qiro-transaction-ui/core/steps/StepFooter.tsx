import { Binding } from '@zek/responsive-common-ui/binding';
import { useIsBusy } from '#core/controls/busy.ts';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { HoverHint } from '#core/controls/HoverHint.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { type FormDetails, formAnalytics } from '#core/phone/analytics.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { selectJourney } from './selectJourney.ts';
import { numberOf, STEPS } from './steps.ts';
import { useStepName } from './useSteps.ts';

export interface StepFooterProps {
  /** Absent where there is no way back. */
  onBack?: () => void;
  onNext: () => void;
  /** The second button is closed for now, although the step has all that it asks for. */
  isHeld?: boolean;
  nextLabel?: string;
  /** What the data collector knows the second button by. */
  dataCollection?: string;
  /** What analytics learn with the second button, besides that the step is completed; null for nothing at all. */
  nextDetails?: FormDetails | null;
  /** The second button hands something in, once all that it binds to was in sight. */
  isBinding?: boolean;
}

/** Back and Next, or what stands in its place. The table of steps says whether that is open. */
export function StepFooter({
  onBack,
  onNext,
  isHeld = false,
  nextLabel = t('button.next'),
  dataCollection,
  nextDetails,
  isBinding = false,
}: StepFooterProps) {
  const name = useStepName();
  const journey = useAppSelector(selectJourney);
  const isBusy = useIsBusy();
  const { transactionType } = journey.order;
  const step = numberOf(name);
  const isAnswered = STEPS[name].isAnswered(journey);
  const missing = line.namesMissingChoice && !isAnswered && STEPS[name].findMissing?.(journey);
  // Nobody is bound to what is still loading.
  const isShown = isAnswered && !isBusy;
  const back = t('adobe:analytics.step.button.click', { step, button: t('button.back').toLowerCase() });
  const next =
    line.reportsSteps && nextDetails !== null
      ? { milestone: t('adobe:analytics.stepComplete', { step }), ...nextDetails }
      : nextDetails;
  const button = (
    <WizardButton
      primary
      disabled={isHeld || !(isBinding ? isShown : isAnswered)}
      dataCollection={dataCollection}
      {...(next?.milestone && formAnalytics(next))}
      onClick={onNext}
    >
      {nextLabel}
    </WizardButton>
  );
  return (
    <FixedFooter>
      {onBack && (
        <WizardButton
          {...(line.reportsSteps && formAnalytics({ milestone: back, transactionType }))}
          onClick={onBack}
        >
          {t('button.back')}
        </WizardButton>
      )}
      <HoverHint isAbove text={missing ? t.code(missing) : undefined}>
        {isBinding ? <Binding isShown={isShown}>{button}</Binding> : button}
      </HoverHint>
    </FixedFooter>
  );
}
