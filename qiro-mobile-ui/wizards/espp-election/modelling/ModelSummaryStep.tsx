/*
 * Builds the summary page that precedes submission, combining the election held in the Espp
 * context with the figures from useModeling. A failed model replaces the whole page with an error
 * screen and a way back to the contribution. Otherwise the page is put together from sections that
 * appear by loading state, contribution type and available data, with the carry-forward and
 * confirmation email parts shown throughout.
 */
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { DetailsSkeleton } from '../../frame/DetailsSkeleton.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { ESPP_CONTRIBUTION_TYPE } from '../contribution/electionTypes.ts';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { EsppHeader } from '../EsppHeader.tsx';
import { CarryForwardSummary } from '../summary/CarryForwardSummary.tsx';
import { ConfirmationEmailSection } from '../summary/ConfirmationEmailSection.tsx';
import { ElectedValues } from '../summary/ElectedValues.tsx';
import { BackToContribution } from './BackToContribution.tsx';
import styles from './ModelSummaryStep.module.css';
import { ModelValueBlock } from './ModelValueBlock.tsx';
import { useModeling } from './useModeling.ts';

/** Shows once more what a modelled contribution comes to, before it is handed in. */
export function ModelSummaryStep() {
  const { election, wording } = useEspp();
  const { isLoading, error, data, reload } = useModeling();
  // Kept in one place because both the error page and the normal page use the same header.
  const header = (
    <EsppHeader
      title={t('wizard.section.landing.contribution.confirmation.title')}
      info={t('wizard.espp.header.info.contribution.and.election.summary.details')}
    />
  );
  // An error counts only once loading has ended, so one still held during loading does not bring
  // up this page. Returning here also keeps EsppFooter off the page, leaving reload and the way
  // back as the choices.
  if (!isLoading && error !== null) {
    return (
      <WizardPage header={header} footer={<BackToContribution />}>
        <ErrorSplashScreen handleOnRefresh={reload} style={{ height: '100%' }} />
      </WizardPage>
    );
  }
  // The footer waits until loading is over, so the election cannot be handed in from it while the
  // skeleton is showing. ElectedValues depends on the contribution type alone and can therefore
  // appear beside the skeleton, whereas the amounts need both finished loading and data.
  return (
    <WizardPage header={header} footer={!isLoading && <EsppFooter isBinding />}>
      {isLoading && <DetailsSkeleton />}
      {election.contributionType === ESPP_CONTRIBUTION_TYPE.DISCONTINUE && <ElectedValues />}
      {!isLoading && data && (
        <section className={styles.elections}>
          <h2 className={text.heading}>{wording('notification.yourstockpurchaseelections')}</h2>
          <p className={text.body}>{wording('notification.youhaveelectedtohave')}</p>
          <ModelValueBlock
            title={wording('notification.deduct')}
            description={t('wizard.espp.model.confirmation.value.deduct.description')}
            dollarValue={data.payCheckContValue}
            localValue={data.payCheckContLocalValue}
          />
          <ModelValueBlock
            title={wording('notification.totalof')}
            description={wording('notification.contributionfortheofferingperiod')}
            dollarValue={data.totalContValue}
            localValue={data.totalContLocalValue}
          />
        </section>
      )}
      <CarryForwardSummary />
      <ConfirmationEmailSection />
    </WizardPage>
  );
}
