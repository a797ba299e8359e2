import { Navigate } from 'react-router';
import { LaterFormPage } from '../form-host/laterFormPage.ts';
import { ElectionSkeleton } from '../frame/ElectionSkeleton.tsx';
import { useWizardAddress } from '../frame/useWizardAddress.ts';
import { formTypeOf } from './methods.ts';
import { useTaxElection } from './TaxContext.ts';
import { reportStep } from './taxAnalytics.ts';
import { TAX_PATH } from './taxPath.ts';

/** Asks where shares or cash go, where their way needs a transfer form. */
export function FormStep() {
  const { election, answers, details, isLoading, offered, answer, goOn, goBack } = useTaxElection();
  const wizard = useWizardAddress();
  const formType = formTypeOf(election);
  if (!formType) {
    // After a reload, the delivery is known only once it has been asked for.
    if (isLoading || offered.isLoading || offered.isSaleLoading) return <ElectionSkeleton />;
    return <Navigate to={`../${TAX_PATH.START}`} relative="path" replace />;
  }
  return (
    <LaterFormPage
      key={formType}
      formType={formType}
      wizard={wizard}
      savedState={answers.form}
      orderId={details.vestUnitReferenceNumber}
      isTaxElection
      handleOnLeave={(form) => answer({ form, isFormComplete: false })}
      handleOnBack={goBack}
      handleOnNext={(form) => {
        answer({ form, isFormComplete: true });
        reportStep('additional.form.submitted');
        goOn();
      }}
    />
  );
}
