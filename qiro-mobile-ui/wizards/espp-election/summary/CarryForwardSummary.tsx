/*
 * Shows on the summary, as a green tick or a red cross, whether the election carries forward.
 * Plans without isCarryForward get neither the line nor its spacer.
 */
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import { WizardPicture } from '../../frame/wizardPictures.ts';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import styles from './SummaryLine.module.css';

/**
 * The picture alone carries the answer. An aria-label takes precedence over the alt text, so these
 * texts are what a screen reader says.
 */
const YES = 'activity.espp.elections.view.details.carry.forward.yes';
const NO = 'activity.espp.elections.view.details.carry.forward.no';

/** Whether the election is kept for future offering periods, on plans that offer it. */
export function CarryForwardSummary() {
  const { plan, election } = useEspp();
  return (
    plan.isCarryForward && (
      <>
        <WizardSpacer />
        <div className={styles.line}>
          {t('wizard.section.carry.forward.summary.label')}
          {election.carryForward ? (
            <img src={WizardPicture.GreenTick} alt="tick" aria-label={t(YES)} width={20} height={20} />
          ) : (
            <img src={WizardPicture.RedCross} alt="tick" aria-label={t(NO)} width={16} height={16} />
          )}
        </div>
      </>
    )
  );
}
