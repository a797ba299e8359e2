import {
  type FormsState,
  getFormData,
  getFormTitle,
  handleSubmit,
  WireForm,
  type WireFormProps,
} from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { isWithin } from '../frame/useVisit.ts';
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../frame/WizardPage.tsx';
import { WizardStepHeader } from '../frame/WizardStepHeader.tsx';
import { t } from '../texts/index.ts';

export interface SettlementFormPageProps
  extends Pick<WireFormProps, 'savedState' | 'settlementDate' | 'orderId' | 'isTaxElection'> {
  formType: TransferFormType;
  /** The address of the wizard that the form belongs to, up to its step. */
  wizard: string;
  /** Receives all that was typed, right or wrong, when the participant leaves the form for another step. */
  handleOnLeave: (form: FormsState) => void;
  handleOnBack: () => void;
  /** Receives a form that was found to be valid. */
  handleOnNext: (form: FormsState) => void;
}

/** The step of a wizard that asks where money or shares go. The form itself says what is wrong with it. */
export function SettlementFormPage({
  formType,
  wizard,
  handleOnLeave,
  handleOnBack,
  handleOnNext,
  ...form
}: SettlementFormPageProps) {
  const isDone = useRef(false);
  // The phone's own way back keeps what was typed, too.
  const leave = useEffectEvent(() => {
    if (!isDone.current && isWithin(wizard)) handleOnLeave(getFormData(formType));
  });
  useLayoutEffect(() => () => leave(), []);

  async function submit() {
    // A form that was left while it was checked leads nowhere.
    if (!(await handleSubmit())) return;
    isDone.current = true;
    handleOnNext(getFormData(formType));
  }

  return (
    <WizardPage
      header={<WizardStepHeader title={getFormTitle(formType)} showSteps={false} />}
      footer={
        <WizardFooterButtons
          backBtnLabel={t('forms:button.back')}
          nextBtnLabel={t('forms:button.next')}
          disabledNext={false}
          handleOnBack={handleOnBack}
          handleOnNext={submit}
        />
      }
      styleContent={{ padding: 0 }}
    >
      <WireForm formType={formType} {...form} />
    </WizardPage>
  );
}
