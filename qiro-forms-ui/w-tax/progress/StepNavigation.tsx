/*
 * Renders the steps as an ordered list of buttons whose look and behaviour follow from their
 * distance to the current step. Earlier steps can be clicked and carry a check mark; the current
 * one and those after it are disabled.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { t } from '../../texts/index.ts';
import type { WTaxStepRow } from '../steps.ts';
import styles from './StepNavigation.module.css';

export interface StepNavigationProps {
  /**
   * currentIndex counts within this very list, so both have to come from the same selection of
   * steps.
   */
  steps: readonly WTaxStepRow[];
  /** The place of the current step among them. */
  currentIndex: number;
  /** Called with an earlier step, to go back to it. */
  onStepClick: (step: WTaxStepRow) => void;
}

/** The steps by their names. */
export function StepNavigation({ steps, currentIndex, onStepClick }: StepNavigationProps) {
  return (
    <ol className={styles.list}>
      {steps.map((step, index) => (
        <li key={step.name}>
          <button
            type="button"
            className={styles.step}
            data-testid="step-nav-item"
            data-state={stateOf(index - currentIndex)}
            aria-current={index === currentIndex ? 'step' : undefined}
            disabled={index >= currentIndex}
            onClick={() => onStepClick(step)}
          >
            <span className={styles.mark}>{index < currentIndex && <img src={Icon.Checkmark} alt="" />}</span>
            {t(step.title)}
          </button>
        </li>
      ))}
    </ol>
  );
}

/**
 * With the current step at index 2, index 0 gives -2 and is completed, while index 3 gives 1 and
 * is still to do.
 */
function stateOf(distance: number) {
  if (distance === 0) return 'current';
  return distance < 0 ? 'completed' : 'todo';
}
