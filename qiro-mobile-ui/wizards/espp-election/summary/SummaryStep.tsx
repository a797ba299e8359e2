/*
 * Puts together the page on which the participant looks over the election before handing it in.
 * The offering period comes first, then the elected values, then carrying forward and the
 * confirmation. The last three parts take no props but read the election from useEspp themselves,
 * so a change made in the e-mail section reaches them all.
 */
import { InformationNotice } from '@zek/responsive-common-ui';
import { ElectionDetailsGrid } from '../../frame/ElectionDetailsGrid.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { t } from '../../texts/index.ts';
import { offeringPeriodFields } from '../details/offeringPeriodFields.tsx';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { EsppHeader } from '../EsppHeader.tsx';
import { CarryForwardSummary } from './CarryForwardSummary.tsx';
import { ConfirmationEmailSection } from './ConfirmationEmailSection.tsx';
import { ElectedValues } from './ElectedValues.tsx';
import styles from './SummaryStep.module.css';

/** Shows everything once more before it is handed in. */
export function SummaryStep() {
  // The notice depends on distributionElectionAllowed on file, as the distribution rows of
  // ElectedValues do, but the fields of the period on its own onlineDistributionAllowed.
  const { period, onFile, serverTexts } = useEspp();
  return (
    <WizardPage
      header={<EsppHeader title={t('wizard.section.landing.contribution.confirmation.title')} />}
      footer={<EsppFooter isBinding />}
    >
      {onFile.distributionElectionAllowed && (
        <InformationNotice
          className={styles.notice}
          title={t('wizard.espp.step3.info.notice.title')}
          text={t('wizard.espp.step3.info.notice.desc')}
        />
      )}
      <ElectionDetailsGrid
        fields={offeringPeriodFields(period.onlineDistributionAllowed)}
        record={period}
        spacer={false}
        properties={serverTexts}
      />
      <ElectedValues />
      <CarryForwardSummary />
      <ConfirmationEmailSection />
    </WizardPage>
  );
}
