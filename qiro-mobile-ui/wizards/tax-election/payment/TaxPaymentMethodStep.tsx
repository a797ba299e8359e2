/*
 * Shows the payment question once the shared records are there, and an error screen or placeholder
 * rows until then. The child components read and change the election through useTaxElection
 * themselves, so no props pass between them and this page. The footer reports the choice and moves
 * on, and stays blocked until isComplete holds.
 */
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { SkeletonRows } from '../../frame/SkeletonRows.tsx';
import { WizardFooterButtons } from '../../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { t } from '../../texts/index.ts';
import { mayRaiseRates } from '../election.ts';
import { paymentTitle } from '../methods.ts';
import { useTaxElection } from '../TaxContext.ts';
import { TaxHeader } from '../TaxHeader.tsx';
import { reportStep } from '../taxAnalytics.ts';
import { AdditionalWithholding } from './AdditionalWithholding.tsx';
import { BlackoutDefaultNotice } from './BlackoutDefaultNotice.tsx';
import { TaxPaymentMethodOptions } from './TaxPaymentMethodOptions.tsx';
import styles from './TaxPaymentMethodStep.module.css';

/** Asks how the taxes are paid, and whether more than that is to be withheld. */
export function TaxPaymentMethodStep() {
  const { isLoading, hasFailed, configuration, election, isComplete, reload, goOn } = useTaxElection();
  // Failure is checked before loading, so the way to reload shows even while another record is
  // still on its way.
  if (hasFailed) return <ErrorSplashScreen handleOnRefresh={reload} />;
  if (isLoading) {
    return (
      <div className={styles.placeholder}>
        <SkeletonRows count={20} style={{ width: '80%' }} />
      </div>
    );
  }

  const { paymentMethod } = election;
  function choose() {
    // The report goes out before goOn moves away. Without a method it carries an empty text, which
    // reportMilestone still sends, as it leaves out only undefined.
    reportStep('payment.method', paymentMethod ? paymentTitle(paymentMethod).toLowerCase() : '');
    goOn();
  }

  return (
    <WizardPage
      header={<TaxHeader title={t('wizard.tax.step1.title.choose.tax.payment.method')} />}
      footer={
        <WizardFooterButtons
          nextBtnLabel={t('wizard.tax.common.button.label.next')}
          disabledNext={!isComplete}
          handleOnNext={choose}
        />
      }
    >
      <BlackoutDefaultNotice />
      <TaxPaymentMethodOptions />
      {mayRaiseRates(paymentMethod, configuration) && <AdditionalWithholding />}
    </WizardPage>
  );
}
