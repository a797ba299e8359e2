/*
 * Renders the landing page from the context: the details of the election, the list of what comes
 * next and a button that goes on. Whether the period allows online distribution decides if two or
 * three steps are listed and how the confirmation is described. Numbers are given last, from the
 * position in the list, so they have no gaps in either case.
 */
import { type LandingStep, LandingSteps } from '../frame/LandingSteps.tsx';
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../frame/WizardPage.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import { ElectionDetailsPanel } from './details/ElectionDetailsPanel.tsx';
import { useEspp } from './EsppContext.ts';

/** Says what the election is for, and what comes next. */
export function StartStep() {
  const {
    period: { onlineDistributionAllowed },
    isComplete,
    goOn,
  } = useEspp();
  const steps: Omit<LandingStep, 'number'>[] = [
    {
      type: 'CHOOSE_CONTRIBUTION',
      title: t('wizard.section.landing.contribution.title'),
      description: t('wizard.section.landing.contribution.description'),
    },
    {
      type: 'CONFIRMATION',
      title: t('wizard.section.landing.contribution.confirmation.title'),
      description: onlineDistributionAllowed
        ? t('wizard.section.landing.distribution.confirmation.description')
        : t('wizard.section.landing.contribution.confirmation.description'),
    },
  ];
  // Index 1 lies between contribution and confirmation, so the distribution becomes number 2 and
  // the confirmation moves from 2 to 3. This has to happen before the list is numbered below.
  if (onlineDistributionAllowed) {
    steps.splice(1, 0, {
      type: 'CHOOSE_DISTRIBUTION',
      title: t('wizard.section.landing.distribution.title'),
      description: t('wizard.section.landing.distribution.description'),
    });
  }

  return (
    <WizardPage
      header={
        <WizardStepHeader
          title={t('wizard.espp.header.title.wizard')}
          showSteps={false}
          info={t('wizard.espp.header.info.landing.description')}
        />
      }
      footer={
        <WizardFooterButtons
          nextBtnLabel={t('wizard.espp.footer.label.button.get.started')}
          disabledNext={!isComplete}
          handleOnNext={goOn}
        />
      }
    >
      <ElectionDetailsPanel isOnLandingPage />
      <LandingSteps steps={steps.map((step, index) => ({ ...step, number: index + 1 }))} />
    </WizardPage>
  );
}
