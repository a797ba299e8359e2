import { writeStorage } from '@zek/responsive-common-ui/host';
import { useLayoutEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { PreviewProvider } from '../engine/previewMode.ts';
import { createFormsStore } from '../open-form/formsStore.ts';
import { showForm } from '../open-form/openForms.ts';
import { type WireFormProps, WireFormProvider } from '../open-form/WireFormContext.ts';
import { useSettlementDate } from '../submission/useSettlementDate.ts';
import { FormPage } from './FormPage.tsx';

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
