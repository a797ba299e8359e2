import { Binding } from '@zek/responsive-common-ui/binding';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { HoverHint } from '#core/controls/HoverHint.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { type FormDetails, formAnalytics } from '#core/phone/analytics.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { numberOf } from './steps.ts';
import { useStepName } from './useSteps.ts';

export interface StepFooterProps {
  /** Absent where there is no way back. */
  onBack?: () => void;
  onNext: () => void;
  isNextDisabled: boolean;
  /** What a closed Next waits for. */
  nextHint?: string;
  nextLabel?: string;
  /** What the data collector knows the second button by. */
  dataCollection?: string;
  /** What analytics learn with the second button, besides that the step is completed; null for nothing at all. */
  nextDetails?: FormDetails | null;
  /** The second button hands something in, once all that it binds to is shown. */
  isBinding?: boolean;
  isShown?: boolean;
}

/** Back and Next, or what stands in its place. */
export function StepFooter({
  onBack,
  onNext,
  isNextDisabled,
  nextHint,
  nextLabel = t('button.next'),
  dataCollection,
  nextDetails,
  isBinding = false,
  isShown = true,
}: StepFooterProps) {
  const { transactionType } = useOrder();
  const step = numberOf(useStepName());
  const back = t('adobe:analytics.step.button.click', { step, button: t('button.back').toLowerCase() });
  const next =
    line.reportsSteps && nextDetails !== null
      ? { milestone: t('adobe:analytics.stepComplete', { step }), ...nextDetails }
      : nextDetails;
  const button = (
    <WizardButton
      primary
      disabled={isNextDisabled}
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
      <HoverHint isAbove text={isNextDisabled ? nextHint : undefined}>
        {isBinding ? <Binding isShown={isShown}>{button}</Binding> : button}
      </HoverHint>
    </FixedFooter>
  );
}
