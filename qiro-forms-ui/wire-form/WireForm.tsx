import { writeStorage } from '@zek/responsive-common-ui/host';
import { useLayoutEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { PreviewProvider } from '../engine/previewMode.ts';
import { createFormsStore, type FormsState } from '../open-form/formsStore.ts';
import type { FormType } from '../open-form/formTypes.ts';
import { showForm } from '../open-form/openForms.ts';
import { type FormSurroundings, WireFormProvider } from '../open-form/WireFormContext.ts';
import { useSettlementDate } from '../submission/useSettlementDate.ts';
import { FormPage } from './FormPage.tsx';

export interface WireFormProps extends Partial<FormSurroundings> {
  formType: FormType;
  /** What `getFormData` returned, to go on where the participant left. */
  savedState?: FormsState | null;
  /** The name under which the phone app knows the host's page. */
  appName?: string | null;
  /** The order that the instruction belongs to. */
  orderId?: string | null;
  /** The order is an election of how taxes are paid. */
  isTaxElection?: boolean | null;
  /**
   * The day on which transferred shares change hands, as in "2024-03-05", for as long as the form is shown. Hosts
   * that need it longer use `useSettlementDate` themselves.
   */
  settlementDate?: string | null;
  /** Shows a submitted form without a way to change it. */
  isPreviewMode?: boolean;
  /** Hosts pass it to all their steps. No form calls it, because none has a way back of its own. */
  handleOnBack?: (() => void) | null;
  /** The submitted tax form to load. */
  submissionId?: number | null;
}

/** A form that a host shows in its own page. It starts anew only when it is to show another record. */
export function WireForm(props: WireFormProps) {
  const { formType, orderId, isTaxElection, submissionId } = props;
  return <OpenForm key={[formType, orderId, isTaxElection, submissionId].join()} {...props} />;
}

function OpenForm({
  formType,
  savedState,
  appName,
  orderId,
  isTaxElection,
  submissionId,
  settlementDate,
  isPreviewMode = false,
  isStandalone = false,
  handleOnNext = null,
}: WireFormProps) {
  const [store] = useState(() => {
    // The form's first request already goes out under this name.
    if (appName) writeStorage('appName', appName);
    return createFormsStore(formType, savedState);
  });
  useLayoutEffect(() => showForm(store), [store]);
  useSettlementDate(settlementDate);

  return (
    <PreviewProvider value={isPreviewMode}>
      <WireFormProvider value={{ isStandalone, handleOnNext }}>
        <Provider store={store}>
          <FormPage orderId={orderId} isTaxElection={isTaxElection} submissionId={submissionId} />
        </Provider>
      </WireFormProvider>
    </PreviewProvider>
  );
}
