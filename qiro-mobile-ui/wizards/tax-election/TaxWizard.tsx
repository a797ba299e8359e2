/*
 * Builds one tax election from the participant's answers, the records on file and the delivery on
 * offer, and gives it to the screen of the current step. The election is not stored: it is worked
 * out again at each render, so a changed answer reaches every value derived from it. The payment
 * method has to be settled first, because the rates and the offered delivery depend on it; the
 * form follows from the election, and the step from all of these.
 */
import { useSettlementDate } from '@zek/qiro-forms-ui/submission';
import { utils } from '@zek/responsive-common-ui';
import { Navigate, useParams } from 'react-router';
import { type ElectionStepsProps, ElectionVisit } from '../frame/ElectionVisit.tsx';
import { useElectionSteps } from '../frame/useElectionSteps.ts';
import { useWizardIds } from '../frame/useWizardAddress.ts';
import { deliveryOf, filledForm, paymentMethodOf, ratesOf, type TaxAnswers } from './election.ts';
import { formToFill } from './methods.ts';
import { STEPS } from './steps.ts';
import { toSubmission } from './submission.ts';
import { TaxProvider } from './TaxContext.ts';
import { reportMilestone, reportStep } from './taxAnalytics.ts';
import { TAX_PATH } from './taxPath.ts';
import { forgetTaxRecords, submitElection, type TaxSubmission } from './taxResources.ts';
import { useOfferedDelivery } from './useOfferedDelivery.ts';
import { useTaxRecords } from './useTaxRecords.ts';

/** The wizard in which a participant elects how the taxes on a vesting award are paid, and where the rest goes. */
export default function TaxWizard() {
  return <ElectionVisit submit={submit} forgetRecords={forgetTaxRecords} Steps={TaxSteps} />;
}

/**
 * A failed submission rejects before the milestone is reported, and the rejection goes on to the
 * caller.
 */
async function submit(election: TaxSubmission) {
  await submitElection(election);
  reportMilestone('submitted.successfully');
}

/** The steps at which it matters what the services offer: where it is chosen, and all that come after it. */
const AFTER_PAYMENT: readonly string[] = [TAX_PATH.PROCEEDS_METHOD, TAX_PATH.FORM, TAX_PATH.VERIFY];

function TaxSteps({ answers, answer, submission }: ElectionStepsProps<TaxAnswers, TaxSubmission>) {
  const { step: name = '' } = useParams();
  const [grantId = '', vestDate = ''] = useWizardIds();
  const vesting = { grantId, vestDate };
  const records = useTaxRecords(vesting);
  const { details, configuration, paymentOptions, settings, fullName } = records;
  useSettlementDate(details.vestDate && utils.formatDateLeadingZero(details.vestDate));

  const paymentMethod = paymentMethodOf(answers, details, paymentOptions);
  const offered = useOfferedDelivery(vesting, paymentMethod, answers, AFTER_PAYMENT.includes(name));
  // Only a missing answer falls back to the file: a participant who unticks carry forward answers
  // false, and that stands even if the file says true.
  const election = {
    ...deliveryOf(answers, offered),
    ...ratesOf(answers, paymentMethod, configuration),
    paymentMethod,
    carryForward: answers.carryForward ?? details.carryForward,
  };
  const form = formToFill(election, settings);
  // Null also when the completed form belongs to another delivery: an ACH form filled in before
  // switching to a delivery that needs a domestic one no longer counts, so the journey below is
  // told that the form is incomplete.
  const filledIn = filledForm(answers, form);

  const journey = { election, configuration, form, isFormComplete: filledIn !== null };
  const way = useElectionSteps(STEPS, name, journey, () =>
    submission.submit(toSubmission(vesting, election, filledIn, fullName)),
  );
  // This return has to stay below the hooks, which React needs in the same order at each render.
  if (!way) return null;
  const { Screen, instead, ...steps } = way;
  // Each screen says itself what it waits for.
  const isKnown = !records.isLoading && !offered.isLoading && !offered.isSaleLoading && !offered.hasFailed;
  // Until records and offers have arrived, the election may rest on missing defaults, so a
  // redirect decided from it would be premature; the screen is rendered meanwhile. Replacing the
  // history entry keeps the back button from returning to the step that was left.
  if (isKnown && instead) return <Navigate {...instead} replace />;

  return (
    <TaxProvider
      value={{
        ...records,
        ...steps,
        answers,
        election,
        answer,
        offered,
        form,
        // Stands after the spread of steps on purpose, so that it overrides their goBack and
        // reports the click before leaving.
        goBack() {
          reportStep('click.on.back');
          steps.goBack();
        },
        submission,
      }}
    >
      <Screen />
    </TaxProvider>
  );
}
