import { InformationNotice } from '@zek/responsive-common-ui';
import { ErrorSplashScreen } from '#core/general/ErrorSplashScreen.tsx';
import { DISTRIBUTION_METHOD } from '#core/wizards/distribution.ts';
import { ElectionDetailsGrid } from '../../frame/ElectionDetailsGrid.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { t } from '../../texts/index.ts';
import { offeringPeriodFields } from '../details/offeringPeriodFields.tsx';
import { useEspp } from '../EsppContext.ts';
import { EsppHeader, useStepNumbers } from '../EsppHeader.tsx';
import { isDistributed } from '../election.ts';
import { useEsppResource } from '../esppResources.ts';
import { CarryForwardSummary } from './CarryForwardSummary.tsx';
import { ConfirmationEmailSection } from './ConfirmationEmailSection.tsx';
import { ElectedValues } from './ElectedValues.tsx';
import { SubmitFooter } from './SubmitFooter.tsx';
import styles from './SummaryStep.module.css';

/** Shows everything once more before it is handed in. */
export function SummaryStep() {
  const { period, onFile, serverTexts, election } = useEspp();
  const { confirmation } = useStepNumbers();
  // Who opens this step by its address has not been offered an account yet.
  const isDeposited =
    isDistributed(election, onFile) && election.distributionMethod === DISTRIBUTION_METHOD.PW_ACCOUNT;
  const methods = useEsppResource(isDeposited ? 'DISTRIBUTION_METHODS' : null);
  if (methods.error !== null) return <ErrorSplashScreen handleOnRefresh={methods.reload} />;

  return (
    <WizardPage
      header={
        <EsppHeader
          title={t('wizard.section.landing.contribution.confirmation.title')}
          stepCurrent={confirmation}
        />
      }
      footer={<SubmitFooter isReady={!methods.isLoading} />}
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
