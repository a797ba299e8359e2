import { useLayoutEffect } from 'react';
import { TransferForm } from '../transfers/TransferForm.tsx';
import { WTaxForm } from '../w-tax/WTaxForm.tsx';
import { isWTaxForm } from './codes.ts';
import { FailurePanel } from './FailurePanel.tsx';
import styles from './FormPage.module.css';
import { FullScreenLoader } from './FullScreenLoader.tsx';
import { loadForm } from './loadForm.ts';
import type { FormOrigin } from './requests/formRequests.ts';
import { resources, useResource } from './requests/resources.ts';
import { formKeyOf } from './store/formSlices.ts';
import { useFormsState, useFormsStore } from './store/formsStore.ts';

/** Loads the form of its store and shows it; while a request of the form runs or has failed, it shows that. */
export function FormPage(origin: FormOrigin) {
  const store = useFormsStore();
  const formType = useFormsState(({ sessionVariable }) => sessionVariable.formType);
  const form = useFormsState((state) => state.form[formKeyOf(formType)]);
  const isMissing = form.dataDidInvalidate && form.error === null;

  useLayoutEffect(() => {
    if (isMissing) loadForm(store, origin);
  });
  const hasCountries = formType === 'international' || formType === 'electronicShare';
  const countries = useResource(hasCountries ? 'countryCurrency' : null);
  const participant = useResource('participantDetail');

  const records = [form, countries, participant];
  const isBusy = isMissing || records.some(({ isLoading }) => isLoading);
  const hasFailed = records.some(({ error }) => error !== null);
  return (
    <>
      {/* The form stays while the services check or save it, with its open sections and what is half typed. */}
      {records.every(({ dataDidInvalidate }) => !dataDidInvalidate) && (
        <div className={styles.form} inert={isBusy} hidden={hasFailed}>
          {isWTaxForm(formType) ? <WTaxForm /> : <TransferForm />}
        </div>
      )}
      {isBusy && <FullScreenLoader />}
      {!isBusy && hasFailed && (
        <FailurePanel onRefresh={() => store.dispatch(resources.replyFailedRequests())} />
      )}
    </>
  );
}
