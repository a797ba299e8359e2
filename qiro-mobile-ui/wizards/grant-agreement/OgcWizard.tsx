import { type Submission, useSubmission } from '@zek/responsive-common-ui/resources';
import { withServerTexts } from '@zek/responsive-common-ui/text';
import { useState } from 'react';
import { Navigate, useParams } from 'react-router';
import { useWizardStep } from '../frame/useWizardStep.ts';
import { WizardSuccessScreen } from '../frame/WizardSuccessScreen.tsx';
import { t } from '../texts/index.ts';
import { AgreementConfirmScreen } from './AgreementConfirmScreen.tsx';
import { AgreementStep } from './AgreementStep.tsx';
import { OGC_PATH, type OgcAction, signs } from './grantAgreement.ts';
import { decide, useGrantRecords } from './grantResources.ts';

/** What each decision asks before it is sent, and where it ends. */
const DECISIONS = {
  ACCEPT: {
    question: 'newogc.acceptconfirmverbiage',
    result: OGC_PATH.SUCCESS,
    title: 'wizard.ogc.success.form.title.grant.communication.accepted',
  },
  DECLINE: {
    question: 'newogc.declineconfirmverbiage',
    result: OGC_PATH.DECLINE_SUCCESS,
    title: 'wizard.ogc.success.form.title.grant.communication.declined',
  },
} as const satisfies Record<OgcAction, object>;

/** The wizard in which a participant accepts or declines the agreement of a new grant. */
export default function OgcWizard() {
  const { grantId = '' } = useParams();
  // What was read, signed and decided belongs to one grant.
  return <GrantWizard key={grantId} grantId={grantId} />;
}

function GrantWizard({ grantId }: { grantId: string }) {
  const { step } = useParams();
  const { goTo } = useWizardStep();
  const records = useGrantRecords(grantId);
  const [isScrolled, setScrolled] = useState(false);
  const [typedName, setTypedName] = useState<string>();
  const decision = useSubmission((action: OgcAction) => decide(grantId, action));
  const texts = withServerTexts(t, records.serverTexts.data);

  const result = resultStep(decision, step);
  if (result && result !== step) return <Navigate to={`../${result}`} relative="path" replace />;
  // The phone's way forward leads past a signature that was taken back.
  const terms = records.agreement.data;
  const isUnsigned = terms?.esignatureFullName && typedName !== undefined && !signs(typedName, terms);
  if (step === OGC_PATH.CONFIRM && isUnsigned)
    return <Navigate to={`../${OGC_PATH.START}`} relative="path" replace />;

  const question = (action: OgcAction) =>
    Object.keys(records.serverTexts.data).length > 0 && (
      <AgreementConfirmScreen
        key={action}
        title={texts.code(DECISIONS[action].question)}
        hasFailed={decision.hasFailed && decision.body === action}
        handleOnConfirm={() => decision.submit(action)}
        handleOnDecline={() => goTo(OGC_PATH.START)}
      />
    );
  const outcome = (action: OgcAction) => {
    const address = decision.reply?.address;
    return (
      <WizardSuccessScreen
        title={t(DECISIONS[action].title)}
        subtitle={address && texts.code('newogc.confirmemailmsg', '', { 0: address })}
        closeButtonLabel={t('wizard.ogc.label.button.done')}
        isLoading={decision.progress === 'underWay'}
      />
    );
  };

  switch (step) {
    case OGC_PATH.START:
      return (
        <AgreementStep
          records={records}
          scrolled={isScrolled}
          inputValue={typedName ?? ''}
          handleOnScrolledToBottom={() => setScrolled(true)}
          handleOnChange={setTypedName}
          handleOnAcceptAgreement={() => goTo(OGC_PATH.CONFIRM)}
          handleOnDeclineAgreement={() => goTo(OGC_PATH.DECLINE_CONFIRM)}
        />
      );
    case OGC_PATH.CONFIRM:
      return question('ACCEPT');
    case OGC_PATH.DECLINE_CONFIRM:
      return question('DECLINE');
    case OGC_PATH.SUCCESS:
      return outcome('ACCEPT');
    case OGC_PATH.DECLINE_SUCCESS:
      return outcome('DECLINE');
    default:
      return null;
  }
}

/**
 * Where the participant belongs instead of the step in the address: what was accepted is not asked for again, and
 * what was not is never told as accepted.
 */
function resultStep({ progress, body }: Submission<OgcAction, unknown>, step: string | undefined) {
  if (progress === 'accepted' && body) return DECISIONS[body].result;
  const isResult = step === OGC_PATH.SUCCESS || step === OGC_PATH.DECLINE_SUCCESS;
  return isResult && progress !== 'underWay' ? OGC_PATH.START : undefined;
}
