import { getFormData, getFormTitle, handleSubmit, WireForm } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { useEffect, useRef } from 'react';
import { whileBusy } from '#core/controls/busy.ts';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { forgetFailure } from '#core/dialogs/failure.ts';
import { ModalWindow } from '#core/dialogs/ModalWindow.tsx';
import { keepOfOrder, useAppDispatch, useAppSelector } from '#core/state.ts';
import { focusHeading } from '#core/steps/focusHeading.ts';
import { WizardWrapper } from '#kit';
import { Toaster } from '#steps/home/Toaster.tsx';
import styles from './Form.module.css';

export interface FormPageProps {
  form: TransferFormType;
  /** The order that the form belongs to; empty where there is none yet. */
  orderId: string;
  /** The form is only shown. */
  isPreviewMode?: boolean;
  backLabel: string;
  onBack: () => void;
  nextLabel: string;
  /** Hands in the form once it is complete, and ends with the way on. */
  handIn: () => Promise<() => void>;
}

/** A form for where the proceeds go, between its title and its buttons. */
export function FormPage({
  form,
  orderId,
  isPreviewMode = false,
  backLabel,
  onBack,
  nextLabel,
  handIn,
}: FormPageProps) {
  const { placedOn, formData } = useAppSelector(({ order }) => order);
  const failure = useAppSelector((state) => state.failure);
  const isSending = useRef(false);
  const buttons = useRef<HTMLDivElement>(null);
  const dispatch = useAppDispatch();
  useEffect(
    // Whoever comes back goes on with what was typed.
    () => () => {
      dispatch(keepOfOrder({ formData: getFormData(form) }));
    },
    [form, dispatch],
  );

  const submit = async () => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      if (!isPreviewMode && !(await whileBusy(handleSubmit()))) return;
      const goOn = await handIn();
      // Whoever has left meanwhile stays there.
      if (buttons.current) goOn();
    } catch (error) {
      // The form itself shows what went wrong, with all that was typed.
      console.error('The form was not saved', error instanceof Error ? error.name : '');
    } finally {
      isSending.current = false;
    }
  };
  return (
    <WizardWrapper
      useBackToTop={false}
      className={styles.wizard}
      styleContent={{ padding: 0 }}
      header={
        <h1 className={styles.title} ref={focusHeading}>
          {getFormTitle(form)}
        </h1>
      }
      footer={
        <div className={styles.footer} ref={buttons}>
          <WizardButton onClick={onBack}>{backLabel}</WizardButton>
          <WizardButton primary onClick={submit}>
            {nextLabel}
          </WizardButton>
        </div>
      }
    >
      {isPreviewMode && <Toaster />}
      {failure ? (
        <LoadFailure message={failure.message} onRefresh={() => dispatch(forgetFailure())} />
      ) : (
        <WireForm
          formType={form}
          orderId={orderId}
          savedState={formData}
          settlementDate={placedOn || formatDate(new Date(), 'yyyy-MM-dd')}
          isPreviewMode={isPreviewMode}
        />
      )}
      <ModalWindow step="form" />
    </WizardWrapper>
  );
}
