import { useSettlementDate } from '@zek/qiro-forms-ui/submission';
import { utils } from '@zek/responsive-common-ui';
import type { Submission } from '@zek/responsive-common-ui/resources';
import type { ComponentType } from 'react';
import { Navigate, useParams } from 'react-router';
import { ElectionVisit } from '../frame/ElectionVisit.tsx';
import { useAnswers } from '../frame/useAnswers.ts';
import { useWizardStep } from '../frame/useWizardStep.ts';
import { deliveryOf, paymentMethodOf, ratesOf, refusedRates, type TaxAnswers } from './election.ts';
import { FormStep } from './FormStep.tsx';
import { formToFill } from './methods.ts';
import { TaxPaymentMethodStep } from './payment/TaxPaymentMethodStep.tsx';
import { ProceedsMethodStep } from './proceeds/ProceedsMethodStep.tsx';
import { StartStep } from './StartStep.tsx';
import { SuccessStep } from './SuccessStep.tsx';
import { neighbourOf, TAX_PATH, type TaxStep } from './steps.ts';
import { toSubmission } from './submission.ts';
import { TaxProvider } from './TaxContext.ts';
import { reportMilestone, reportStep } from './taxAnalytics.ts';
import { forgetTaxRecords, submitElection, type TaxSubmission } from './taxResources.ts';
import { useOfferedDelivery } from './useOfferedDelivery.ts';
import { useTaxRecords } from './useTaxRecords.ts';
import { VerifyStep } from './VerifyStep.tsx';

const SCREENS: Readonly<Record<TaxStep, ComponentType>> = {
  [TAX_PATH.START]: StartStep,
  [TAX_PATH.TAX_PAYMENT_METHOD]: TaxPaymentMethodStep,
  [TAX_PATH.PROCEEDS_METHOD]: ProceedsMethodStep,
  [TAX_PATH.FORM]: FormStep,
  [TAX_PATH.VERIFY]: VerifyStep,
  [TAX_PATH.SUCCESS]: SuccessStep,
};

const isStep = (name: string): name is TaxStep => Object.hasOwn(SCREENS, name);

/** The wizard in which a participant elects how the taxes on a vesting award are paid, and where the rest goes. */
export default function TaxWizard() {
  return <ElectionVisit submit={submit} forgetRecords={forgetTaxRecords} Steps={TaxSteps} />;
}

async function submit(election: TaxSubmission) {
  await submitElection(election);
  reportMilestone('submitted.successfully');
}

function TaxSteps({ submission }: { submission: Submission<TaxSubmission, unknown> }) {
  const { grantId = '', vestDate = '', step = '' } = useParams();
  const vesting = { grantId, vestDate };
  const { wizard, goTo } = useWizardStep();
  const records = useTaxRecords(vesting);
  const { details, configuration, paymentOptions, settings, fullName } = records;
  const [answers, answer] = useAnswers<TaxAnswers>(wizard);
  useSettlementDate(details.vestDate && utils.formatDateLeadingZero(details.vestDate));

  const paymentMethod = paymentMethodOf(answers, details, paymentOptions);
  const needsDelivery = step === TAX_PATH.PROCEEDS_METHOD || step === TAX_PATH.VERIFY;
  const offered = useOfferedDelivery(vesting, paymentMethod, answers, needsDelivery);

  if (!isStep(step)) return null;
  const Screen = SCREENS[step];

  const election = {
    ...deliveryOf(answers, offered),
    ...ratesOf(answers, paymentMethod, configuration),
    paymentMethod,
    carryForward: answers.carryForward ?? details.carryForward,
  };
  const form = formToFill(election, settings);
  const filledIn =
    answers.isFormComplete && answers.form?.sessionVariable.formType === form ? answers.form : null;
  // The phone's way forward leads past a typed rate that is not allowed.
  const isRateOpen = refusedRates(election, configuration).some((name) => answers[name] !== undefined);
  if (step === TAX_PATH.VERIFY && isRateOpen)
    return <Navigate to={`${wizard}/${TAX_PATH.TAX_PAYMENT_METHOD}`} replace />;
  // An election never goes without the form that its delivery needs.
  if (step === TAX_PATH.VERIFY && form && !filledIn)
    return <Navigate to={`${wizard}/${TAX_PATH.FORM}`} replace />;

  const lead = (direction: 'next' | 'previous') => {
    const neighbour = neighbourOf(step, direction, { form });
    if (!neighbour) return;
    if (direction === 'previous') reportStep('click.on.back');
    if (neighbour === TAX_PATH.SUCCESS)
      submission.submit(toSubmission(vesting, election, form && filledIn, fullName));
    goTo(neighbour);
  };

  return (
    <TaxProvider
      value={{
        ...records,
        answers,
        election,
        answer,
        offered,
        form,
        goOn: () => lead('next'),
        goBack: () => lead('previous'),
        submission,
      }}
    >
      <Screen />
    </TaxProvider>
  );
}
