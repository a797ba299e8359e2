/*
 * Shows the finished election and the vesting it applies to, and lets the participant submit.
 * Everything comes from the tax context, so the screen keeps no state of its own: ticking carry
 * forward sends an answer back through the context, and the election returns changed. Submitting
 * is the same goOn that the context gives for moving ahead.
 */
import { InformationNotice } from '@zek/responsive-common-ui';
import { CheckboxWithDescription } from '../frame/CheckboxWithDescription.tsx';
import { ElectionDetailsGrid, type ElectionField } from '../frame/ElectionDetailsGrid.tsx';
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { WizardStepFrame } from '../frame/WizardStepFrame.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import type { TaxElection } from './election.ts';
import { grantTypeOf } from './grantTypes.ts';
import { cashTitle, paymentTitle, shareTitle } from './methods.ts';
import { useTaxElection } from './TaxContext.ts';
import { reportStep } from './taxAnalytics.ts';
import { TAX_PATH } from './taxPath.ts';
import styles from './VerifyStep.module.css';

/**
 * Covers a method that is still null, which deliveryOf gives where nothing is offered: the row
 * then says that it is not available instead of asking for the title of nothing.
 */
const titleOrNone = (method: string | null, titleOf: (method: string) => string) =>
  method ? titleOf(method) : t('common.not.available.short');

/**
 * The first and last ids are not properties of the election, so each field reads its method
 * through value. A sale with the cash paid by check fills all three rows, while a plain share
 * delivery shows the cash row as not available.
 */
const methodFields: readonly ElectionField<TaxElection>[] = [
  {
    id: 'settlementPaymentMethod',
    label: 'wizard.tax.step3.summary.payment.settlement.payment.method',
    value: ({ paymentMethod }) => titleOrNone(paymentMethod, paymentTitle),
  },
  {
    id: 'shareDeliveryMethod',
    label: 'wizard.tax.step3.summary.payment.share.delivery.method',
    value: ({ shareDeliveryMethod }) => titleOrNone(shareDeliveryMethod, shareTitle),
  },
  {
    id: 'cashProceedsMethod',
    label: 'wizard.tax.step3.summary.payment.cash.proceeds.method',
    value: ({ cashDeliveryMethod }) => titleOrNone(cashDeliveryMethod, cashTitle),
  },
];

/** The participant reads everything once more, and submits it. */
export function VerifyStep() {
  const {
    isLoading,
    hasFailed,
    offered,
    details,
    configuration,
    topTaxRate,
    election,
    answer,
    isComplete,
    numberOf,
    reload,
    goOn,
    goBack,
  } = useTaxElection();
  // Undefined for a kind of award that the table does not know; the whole grid of vesting
  // information is then left out, while the chosen methods still show.
  const grantType = grantTypeOf(details.grantType);
  // The notice goes by the grant type in the configuration, not the one in the details, so the two
  // lookups can differ while only one record is there.
  const notice = grantTypeOf(configuration.grantType)?.notice;

  // The step is reported first, because goOn may leave this screen.
  function submit() {
    reportStep('verify.your.selections');
    goOn();
  }

  // Loading and failure of the offers count here as well as those of the records, since the
  // methods shown depend on both. This is the last step, so its own number serves as the total. A
  // top rate of 24.5 is written as 24.50, and a missing one as not available. Carry forward is
  // answered with the opposite of the election's value, which may have come from the file, so the
  // first click already turns what is shown.
  return (
    <WizardStepFrame
      isLoading={isLoading || offered.isLoading || offered.isSaleLoading}
      isError={hasFailed || offered.hasFailed}
      handleOnError={reload}
      header={
        <WizardStepHeader
          title={t('wizard.tax.step3.header.title')}
          stepCurrent={numberOf(TAX_PATH.VERIFY)}
          stepTotal={numberOf(TAX_PATH.VERIFY)}
        />
      }
      footer={
        <WizardFooterButtons
          backBtnLabel={t('wizard.tax.common.button.label.back')}
          nextBtnLabel={t('wizard.tax.common.button.label.submit')}
          isBinding
          disabledNext={!isComplete}
          handleOnBack={goBack}
          handleOnNext={submit}
        />
      }
    >
      <InformationNotice
        title={t('wizard.tax.step3.info.notice.title')}
        text={t.code(notice, '', { taxRate: topTaxRate?.toFixed(2) ?? t('common.not.available.short') })}
      />
      <div className={styles.methods}>
        <ElectionDetailsGrid spacer={false} fields={methodFields} record={election} />
      </div>
      {grantType && (
        <ElectionDetailsGrid
          title={t('wizard.tax.step3.vesting.information.title')}
          fields={grantType.vesting}
          record={details}
        />
      )}
      {configuration.isCarryForwardAllowed && (
        <CheckboxWithDescription
          checked={election.carryForward}
          label={t('wizard.section.carry.forward.checkbox.label')}
          description={t('wizard.tax.step3.carry.forward.description')}
          handleOnClick={() => answer({ carryForward: !election.carryForward })}
        />
      )}
    </WizardStepFrame>
  );
}
