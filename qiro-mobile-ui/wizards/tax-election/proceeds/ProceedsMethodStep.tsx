/*
 * Shows the delivery question with its footer, and swaps the whole page for the account list while
 * that is open. Two sets of records feed it: the general ones from the context and the offered
 * ways of delivery, and a failure in either leads to the error screen. The choice itself is made
 * in DeliveryMethodOptions and arrives here through the shared election.
 */
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { useFormAhead } from '../../form-host/laterFormPage.ts';
import { SkeletonRows } from '../../frame/SkeletonRows.tsx';
import { useAccountList } from '../../frame/useAccountList.tsx';
import { WizardFooterButtons } from '../../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { t } from '../../texts/index.ts';
import { cashTitle, shareTitle } from '../methods.ts';
import { BlackoutDefaultNotice } from '../payment/BlackoutDefaultNotice.tsx';
import { useTaxElection } from '../TaxContext.ts';
import { TaxHeader } from '../TaxHeader.tsx';
import { reportStep } from '../taxAnalytics.ts';
import { DeliveryMethodOptions } from './DeliveryMethodOptions.tsx';
import styles from './ProceedsMethodStep.module.css';

/** Asks where the shares go that are left after taxes, or the cash. */
export function ProceedsMethodStep() {
  // The context's own hasFailed and isLoading stay in records, apart from the flags of the same
  // name in offered.
  const { offered, election, form, answer, isComplete, reload, goOn, goBack, ...records } = useTaxElection();
  // This hook and useAccountList stand above the early returns because React needs the same hooks
  // in the same order on each render.
  useFormAhead(form !== null);
  const { shareDeliveryMethod, cashDeliveryMethod, accountNumber, availableAccounts } = election;
  const accountList = useAccountList({
    title: t('wizard.tax.step2.account.selection.modal.title'),
    accounts: availableAccounts,
    selected: accountNumber,
    choose: (chosen) => answer({ accountNumber: chosen ?? undefined }),
  });

  if (records.hasFailed || offered.hasFailed) return <ErrorSplashScreen handleOnRefresh={reload} />;
  // Loading of the sale's cash options is left out on purpose: the share list must stay visible
  // while only its nested part waits. The next button checks isSaleLoading separately.
  const isLoading = records.isLoading || offered.isLoading;
  // While the options load, the account list gives way to the placeholder below.
  if (accountList.page && !isLoading) return accountList.page;

  function choose() {
    // The cash method wins where both are set: SELL_REMAINING with CHECK is reported under the
    // title of CHECK.
    const title = cashDeliveryMethod ? cashTitle(cashDeliveryMethod) : shareTitle(shareDeliveryMethod ?? '');
    reportStep('proceeds.method', title.toLowerCase());
    goOn();
  }

  return (
    <WizardPage
      header={<TaxHeader title={t('wizard.tax.step2.title.choose.share.delivery.method')} />}
      footer={
        <WizardFooterButtons
          backBtnLabel={t('wizard.tax.common.button.label.back')}
          nextBtnLabel={t('wizard.tax.common.button.label.next')}
          disabledNext={isLoading || offered.isSaleLoading || !isComplete}
          handleOnBack={goBack}
          handleOnNext={choose}
        />
      }
    >
      {isLoading ? (
        <div className={styles.placeholder}>
          <SkeletonRows count={1} style={{ height: 38 }} />
          <SkeletonRows count={12} style={{ width: '90%', height: 14 }} />
        </div>
      ) : (
        <>
          <BlackoutDefaultNotice />
          <DeliveryMethodOptions onOpenAccounts={accountList.open} />
        </>
      )}
    </WizardPage>
  );
}
