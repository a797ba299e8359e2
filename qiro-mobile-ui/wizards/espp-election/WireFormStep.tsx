import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { isRecord } from '@zek/responsive-common-ui/host';
import { readText } from '@zek/responsive-common-ui/resources';
import { Navigate, useLocation, useNavigate } from 'react-router';
import { LaterFormPage } from '../form-host/laterFormPage.ts';
import { ELECTION_ENDS, type FormPlace } from '../frame/useElectionSteps.ts';
import { useLeaving, useVisit } from '../frame/useVisit.ts';
import type { EsppAnswers } from './election.ts';
import { forgetEsppRecords } from './esppResources.ts';

/** An address may have been opened without an election. */
const readPlace = (state: unknown): FormPlace | null =>
  isRecord(state) && readText(state.wizard) ? (state as unknown as FormPlace) : null;

/**
 * The transfer form of a stock purchase election. It has an address of its own, outside the wizard to which it
 * belongs and which it leads back to.
 */
export function WireFormStep({ formType }: { formType: TransferFormType }) {
  const place = readPlace(useLocation().state);
  const wizard = place?.wizard ?? '';
  const { visit, answers, answer, isLost } = useVisit<EsppAnswers>(wizard);
  const navigate = useNavigate();
  useLeaving(wizard, visit, forgetEsppRecords);
  // Nobody knows any more what the form is for.
  if (place && isLost) return <Navigate to={`${wizard}/${ELECTION_ENDS.START}`} replace />;

  return (
    <LaterFormPage
      formType={formType}
      wizard={wizard}
      savedState={answers.wireFormData}
      settlementDate={place?.settlementDate}
      handleOnLeave={(form) => answer({ wireFormData: form, isFormComplete: false })}
      handleOnBack={() => (place ? navigate(place.back) : navigate(-1))}
      handleOnNext={(form) => {
        answer({ wireFormData: form, isFormComplete: true });
        navigate(place?.next ?? '/activity/espp-elections');
      }}
    />
  );
}
