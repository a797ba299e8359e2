/*
 * Shows the title of a step and, where wanted, its position and a line of information with a
 * tooltip. The title has tabIndex -1, so takeLostFocus can be given an element that script may
 * focus though the Tab key passes it by.
 */
import { MuiTooltip } from '@zek/responsive-common-ui';
import { Icon } from '@zek/responsive-common-ui/icon';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { type ReactNode, useId } from 'react';
import { t } from '../texts/index.ts';
import styles from './WizardStepHeader.module.css';

export interface WizardStepHeaderProps {
  title: ReactNode;
  showSteps?: boolean;
  /**
   * Null becomes an empty string in the text; the line itself goes only with showSteps false.
   */
  stepCurrent?: number | null;
  stepTotal?: number | null;
  /**
   * When empty, the symbol stands alone without data-apart, or the whole line is left out if there
   * is no tooltip either.
   */
  info?: string;
  /** Opens with a tap on the information symbol. */
  tooltipContent?: ReactNode;
}

/** What a step is about, and which of how many it is. Keyboard and screen reader go on from its title. */
export function WizardStepHeader({
  title,
  showSteps = true,
  stepCurrent = null,
  stepTotal = null,
  info = '',
  tooltipContent = null,
}: WizardStepHeaderProps) {
  const stepId = useId();
  return (
    <>
      <h1
        ref={takeLostFocus}
        tabIndex={-1}
        aria-describedby={showSteps ? stepId : undefined}
        className={styles.title}
      >
        {title}
      </h1>
      {showSteps && (
        <div id={stepId} className={styles.step}>
          {t('wizard.espp.header.step.label', { stepCurrent: stepCurrent ?? '', stepTotal: stepTotal ?? '' })}
        </div>
      )}
      {(info || tooltipContent) && (
        <div className={styles.info} data-apart={info !== '' || undefined}>
          {info}
          {tooltipContent && (
            <MuiTooltip title={tooltipContent}>
              <span className={styles.symbol} data-touch-area>
                <img src={Icon.Info} alt="info" />
              </span>
            </MuiTooltip>
          )}
        </div>
      )}
    </>
  );
}
