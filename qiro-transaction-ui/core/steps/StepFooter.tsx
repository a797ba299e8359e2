import { formAnalytics } from '#core/analytics/analytics.ts';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { HoverHint } from '#core/controls/HoverHint.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';

export interface StepFooterProps {
  /** The number by which analytics know the step. */
  step: number;
  /** Absent where there is no way back. */
  onBack?: () => void;
  onNext: () => void;
  isNextDisabled: boolean;
  /** What a closed Next waits for. */
  nextHint?: string;
  nextLabel?: string;
  /** What the data collector knows the second button by. */
  dataCollection?: string;
  /** Marks the second button for analytics, where its step says more than that it is completed. */
  nextAnalytics?: object;
  productDetails?: string;
}

/** Back and Next, or what stands in its place. */
export function StepFooter({
  step,
  onBack,
  onNext,
  isNextDisabled,
  nextHint,
  nextLabel = t('button.next'),
  dataCollection,
  nextAnalytics,
  productDetails,
}: StepFooterProps) {
  const { transactionType } = useOrder();
  const mark = (milestone: string) =>
    line.reportsSteps && formAnalytics({ milestone, transactionType, productDetails });
  return (
    <FixedFooter>
      {onBack && (
        <WizardButton
          {...mark(t('adobe:analytics.step.button.click', { step, button: t('button.back').toLowerCase() }))}
          onClick={onBack}
        >
          {t('button.back')}
        </WizardButton>
      )}
      <HoverHint isAbove text={isNextDisabled ? nextHint : undefined}>
        <WizardButton
          primary
          disabled={isNextDisabled}
          dataCollection={dataCollection}
          {...(nextAnalytics ?? mark(t('adobe:analytics.stepComplete', { step })))}
          onClick={onNext}
        >
          {nextLabel}
        </WizardButton>
      </HoverHint>
    </FixedFooter>
  );
}
