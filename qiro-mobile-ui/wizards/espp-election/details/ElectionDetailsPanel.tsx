/*
 * Draws the offering period's dates from the period record and, below them, ElectionSummary. Both
 * parts read the wizard's state through useEspp, so no record is passed in. The landing flag marks
 * the section for its styles and decides which record says whether the summary speaks of
 * distribution.
 */
import { DetailsList } from '../../frame/DetailsList.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { ESPP_PATH } from '../election.ts';
import styles from './ElectionDetailsPanel.module.css';
import { ElectionSummary } from './ElectionSummary.tsx';
import { offeringPeriodFields } from './offeringPeriodFields.tsx';

/** The days of the offering period, and the election on file: in full on the first page, in small in a tooltip. */
export function ElectionDetailsPanel({ isOnLandingPage = false }: { isOnLandingPage?: boolean }) {
  const { period, onFile, step, texts } = useEspp();
  // On the SUMMARY_MODEL step the last day for distribution changes is left out, even where the
  // period allows online distribution.
  const isOnlineDistribution = period.onlineDistributionAllowed && step !== ESPP_PATH.SUMMARY_MODEL;
  return (
    <section className={styles.panel} data-landing={isOnLandingPage || undefined}>
      <h2 className={styles.title}>{t('wizard.espp.header.tooltip.details.title.election.details')}</h2>
      <DetailsList
        fields={offeringPeriodFields(isOnlineDistribution)}
        record={period}
        context={{ t: texts }}
      />
      <ElectionSummary
        showsDistribution={
          isOnLandingPage ? period.onlineDistributionAllowed : onFile.distributionElectionAllowed
        }
      />
    </section>
  );
}
