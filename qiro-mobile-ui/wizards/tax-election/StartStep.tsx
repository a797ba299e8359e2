/*
 * Opens the tax election with the facts of the grant and a numbered list of the steps ahead. The
 * shared election context supplies the details, the numbers and the way on, so nothing is kept
 * here. The kind of grant decides how much is shown: while it is unknown, the facts and the step
 * about the proceeds are left out.
 */
import { DetailsList } from '../frame/DetailsList.tsx';
import { type LandingStep, LandingSteps } from '../frame/LandingSteps.tsx';
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { WizardStepFrame } from '../frame/WizardStepFrame.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import text from '../frame/wizardText.module.css';
import { t } from '../texts/index.ts';
import { grantTypeOf, proceedsStepOf } from './grantTypes.ts';
import { useTaxElection } from './TaxContext.ts';
import { reportStep } from './taxAnalytics.ts';
import { TAX_PATH } from './taxPath.ts';

/** Says what the election is for, and what comes next. */
export function StartStep() {
  const { start, details, numberOf, reload, goOn } = useTaxElection();
  const grantType = grantTypeOf(details.grantType);
  // A known grant type gives three entries, an unknown one two. The numbers come from the context
  // rather than from the place in this list, so that they agree with the headers of the steps.
  const steps: LandingStep[] = [
    {
      type: 'TAX_PAYMENT_METHOD',
      number: numberOf(TAX_PATH.TAX_PAYMENT_METHOD),
      title: t('wizard.section.landing.tax.step1.title'),
      description: t('wizard.section.landing.tax.step1.desc'),
    },
    ...(grantType ? [{ ...proceedsStepOf(grantType), number: numberOf(TAX_PATH.PROCEEDS_METHOD) }] : []),
    {
      type: 'VERIFICATION',
      number: numberOf(TAX_PATH.VERIFY),
      title: t('wizard.section.landing.tax.step3.title'),
      description: t('wizard.section.landing.tax.step3.desc'),
    },
  ];

  // The milestone is reported before the step changes, so it comes ahead of those of the next
  // step.
  function begin() {
    reportStep('get.started');
    goOn();
  }

  return (
    <WizardStepFrame
      isLoading={start.isLoading}
      isError={start.hasFailed}
      handleOnError={reload}
      header={
        <WizardStepHeader
          title={t('wizard.tax.header.title.wizard')}
          showSteps={false}
          info={t('wizard.tax.header.info.landing.description')}
        />
      }
      footer={
        <WizardFooterButtons
          nextBtnLabel={t('wizard.espp.footer.label.button.get.started')}
          disabledNext={false}
          handleOnNext={begin}
        />
      }
    >
      {grantType && (
        <>
          <h2 className={text.heading}>{t('wizard.tax.details.header.grant.details')}</h2>
          <DetailsList fields={grantType.details} record={details} context={{ t }} />
        </>
      )}
      <LandingSteps steps={steps} />
    </WizardStepFrame>
  );
}
