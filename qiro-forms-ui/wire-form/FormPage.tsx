import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { useFocusAfter } from '@zek/responsive-common-ui/status';
import { useLayoutEffect } from 'react';
import { FailurePanel } from '../engine/FailurePanel.tsx';
import { FullScreenLoader } from '../engine/FullScreenLoader.tsx';
import { formStatus, isLoaded, needsCountries } from '../open-form/formStatus.ts';
import { useFormsState, useFormsStore } from '../open-form/formsStore.ts';
import { isWTaxForm } from '../open-form/formTypes.ts';
import { resources, useResource } from '../open-form/requests/resources.ts';
import type { FormOrigin } from '../open-form/requests/sendForForm.ts';
import { TransferForm } from '../transfers/TransferForm.tsx';
import styles from './FormPage.module.css';
import { loadForm } from './loadForm.ts';

/** Comes when it is needed: hosts of transfer forms never show it. */
const WTaxForm = onDemand(async () => (await import('../w-tax/WTaxForm.tsx')).WTaxForm, {
  Placeholder: FullScreenLoader,
  Failure: ({ retry }) => <FailurePanel onRefresh={retry} />,
});

/** Loads the form of its store and shows it, or that the services are busy with it or have failed. */
export function FormPage(origin: FormOrigin) {
  const store = useFormsStore();
  const formType = useFormsState(({ sessionVariable }) => sessionVariable.formType);
  const status = useFormsState(formStatus);
  const isShown = useFormsState(isLoaded);
  useFocusAfter(status === 'busy');

  // After every drawing: Refresh clears the error, and then the form is asked for again.
  useLayoutEffect(() => loadForm(store, origin));
  useResource(useFormsState(needsCountries) ? 'countryCurrency' : null);
  useResource('participantDetail');

  return (
    <>
      {/* It stays mounted while it is checked or saved, so that open sections and half-typed texts survive. */}
      {isShown && (
        <div className={styles.form} inert={status === 'busy'} hidden={status === 'failed'}>
          {isWTaxForm(formType) ? <WTaxForm /> : <TransferForm formType={formType} />}
        </div>
      )}
      {status === 'busy' && <FullScreenLoader />}
      {status === 'failed' && (
        <FailurePanel onRefresh={() => store.dispatch(resources.replyFailedRequests())} />
      )}
    </>
  );
}
