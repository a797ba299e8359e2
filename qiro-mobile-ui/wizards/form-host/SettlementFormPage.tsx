import {
  type FormsState,
  getFormData,
  getFormTitle,
  handleSubmit,
  WireForm,
  type WireFormProps,
} from '@zek/qiro-forms-ui';
import { useEffect, useRef } from 'react';
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../frame/WizardPage.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';
import type { TransferForm } from './transferForms.ts';

export interface SettlementFormPageProps
  extends Pick<WireFormProps, 'savedState' | 'settlementDate' | 'orderId' | 'isTaxElection'> {
  formType: TransferForm;
  /** Receives all that was typed, right or wrong. */
  handleOnBack: (form: FormsState) => void;
  /** Receives a form that was found to be valid. */
  handleOnNext: (form: FormsState) => void;
}

/** The step of a wizard that asks where money or shares go. The form itself says what is wrong with it. */
export function SettlementFormPage({
  formType,
  handleOnBack,
  handleOnNext,
  ...form
}: SettlementFormPageProps) {
  const lastPress = useRef(0);
  // A form that was left while it was checked leads nowhere.
  useEffect(
    () => () => {
      lastPress.current += 1;
    },
    [],
  );

  async function submit() {
    lastPress.current += 1;
    const press = lastPress.current;
    const isValid = await handleSubmit();
    if (isValid && press === lastPress.current) handleOnNext(getFormData(formType));
  }

  return (
    <WizardPage
      header={<WizardStepHeader title={getFormTitle(formType)} showSteps={false} />}
      footer={
        <WizardFooterButtons
          backBtnLabel={t('forms:button.back')}
          nextBtnLabel={t('forms:button.next')}
          disabledNext={false}
          handleOnBack={() => handleOnBack(getFormData(formType))}
          handleOnNext={submit}
        />
      }
      styleContent={{ padding: 0 }}
    >
      <WireForm formType={formType} {...form} />
    </WizardPage>
  );
}
