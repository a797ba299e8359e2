import { InformationNotice } from '@zek/responsive-common-ui';
import { ElectionDetailsGrid } from '../../frame/ElectionDetailsGrid.tsx';
import { WizardSummaryFrame } from '../../frame/WizardSummaryFrame.tsx';
import { t } from '../../texts/index.ts';
import { offeringPeriodFields } from '../details/offeringPeriodFields.tsx';
import { useEspp } from '../EsppContext.ts';
import { EsppHeader, useStepNumbers } from '../EsppHeader.tsx';
import { CarryForwardSummary } from './CarryForwardSummary.tsx';
import { ConfirmationEmailSection } from './ConfirmationEmailSection.tsx';
import { ElectedValues } from './ElectedValues.tsx';
import { SubmitFooter } from './SubmitFooter.tsx';
import styles from './SummaryStep.module.css';

/** Shows everything once more before it is handed in. */
export function SummaryStep() {
  const { period, onFile, serverTexts } = useEspp();
  const { confirmation } = useStepNumbers();
  return (
    <WizardSummaryFrame
      header={
        <EsppHeader
          title={t('wizard.section.landing.contribution.confirmation.title')}
          stepCurrent={confirmation}
        />
      }
      footer={<SubmitFooter />}
      carryForwardSummary={<CarryForwardSummary />}
      confirmation={<ConfirmationEmailSection />}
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
    </WizardSummaryFrame>
  );
}
