import { useSubmission } from '@zek/responsive-common-ui/resources';
import { useWaiting } from '@zek/responsive-common-ui/status';
import { incompleteBefore } from '@zek/responsive-common-ui/steps';
import { withServerTexts } from '@zek/responsive-common-ui/text';
import { type ReactNode, useState } from 'react';
import { Navigate, useParams } from 'react-router';
import { useWizardStep } from '../frame/useWizardStep.ts';
import { WizardSuccessScreen } from '../frame/WizardSuccessScreen.tsx';
import { t } from '../texts/index.ts';
import { AgreementConfirmScreen } from './AgreementConfirmScreen.tsx';
import { AgreementStep } from './AgreementStep.tsx';
import { OGC_PATH, type OgcAction, type OgcStep } from './grantAgreement.ts';
import { decide, useGrantRecords } from './grantResources.ts';
import { STEPS } from './steps.ts';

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
  const { step = '' } = useParams();
  const { goTo } = useWizardStep();
  const records = useGrantRecords(grantId);
  const [isRead, setRead] = useState(false);
  const [typedName, setTypedName] = useState('');
  const decision = useSubmission((action: OgcAction) => decide(grantId, action));
  useWaiting(decision.progress === 'underWay', t('wizard.status.sending'));
  const texts = withServerTexts(t, records.serverTexts.data);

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
  const screens: Readonly<Record<OgcStep, () => ReactNode>> = {
    [OGC_PATH.START]: () => (
      <AgreementStep
        records={records}
        scrolled={isRead}
        inputValue={typedName}
        handleOnScrolledToBottom={() => setRead(true)}
        handleOnChange={setTypedName}
        handleOnAcceptAgreement={() => goTo(OGC_PATH.CONFIRM)}
        handleOnDeclineAgreement={() => goTo(OGC_PATH.DECLINE_CONFIRM)}
      />
    ),
    [OGC_PATH.CONFIRM]: () => question('ACCEPT'),
    [OGC_PATH.DECLINE_CONFIRM]: () => question('DECLINE'),
    [OGC_PATH.SUCCESS]: () => outcome('ACCEPT'),
    [OGC_PATH.DECLINE_SUCCESS]: () => outcome('DECLINE'),
  };
  if (!isStep(step)) return null;

  const action: OgcAction =
    step === OGC_PATH.DECLINE_CONFIRM || step === OGC_PATH.DECLINE_SUCCESS ? 'DECLINE' : 'ACCEPT';
  const { progress, body } = decision;
  // What was accepted is not asked for again.
  const result = progress === 'accepted' && body ? DECISIONS[body].result : undefined;
  const missing = incompleteBefore(STEPS, step, {
    action,
    terms: records.agreement.data,
    isRead,
    typedName,
    progress,
  });
  const instead = result ?? missing?.name ?? step;
  if (instead === step) return screens[step]();
  return records.agreement.isLoading ? null : <Navigate to={`../${instead}`} relative="path" replace />;
}

const isStep = (name: string): name is OgcStep => STEPS.some((step) => step.name === name);
