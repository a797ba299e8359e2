/*
 * Leads a participant through accepting or declining the agreement of one grant, one screen for
 * each step that the address names. The outer component takes the grant from the address, and the
 * inner one holds what was read, the typed name and the submission for all the screens. At each
 * render, STEPS and the submission tell the place where the participant belongs. If the address
 * names another place, it is replaced before a screen is drawn, so the screens need not check
 * whether they may be shown.
 */
import { useSubmission } from '@zek/responsive-common-ui/resources';
import { useWaiting } from '@zek/responsive-common-ui/status';
import { incompleteBefore } from '@zek/responsive-common-ui/steps';
import { withServerTexts } from '@zek/responsive-common-ui/text';
import { useState } from 'react';
import { Navigate, useNavigate, useParams } from 'react-router';
import { useWizardAddress, useWizardIds } from '../frame/useWizardAddress.ts';
import { WizardSuccessScreen } from '../frame/WizardSuccessScreen.tsx';
import { t } from '../texts/index.ts';
import { AgreementConfirmScreen } from './AgreementConfirmScreen.tsx';
import { AgreementStep } from './AgreementStep.tsx';
import { OGC_PATH, type OgcAction, type OgcStep } from './grantAgreement.ts';
import { decide, useGrantRecords } from './grantResources.ts';
import { STEPS } from './steps.ts';
import { useReading } from './useReading.ts';

/** What each decision asks before it is sent, and where it ends. */
const DECISIONS = {
  ACCEPT: {
    confirm: OGC_PATH.CONFIRM,
    question: 'newogc.acceptconfirmverbiage',
    success: OGC_PATH.SUCCESS,
    title: 'wizard.ogc.success.form.title.grant.communication.accepted',
  },
  DECLINE: {
    confirm: OGC_PATH.DECLINE_CONFIRM,
    question: 'newogc.declineconfirmverbiage',
    success: OGC_PATH.DECLINE_SUCCESS,
    title: 'wizard.ogc.success.form.title.grant.communication.declined',
  },
} as const satisfies Record<OgcAction, object>;

/** The wizard in which a participant accepts or declines the agreement of a new grant. */
export default function OgcWizard() {
  const [grantId = ''] = useWizardIds();
  // What was read, signed and decided belongs to one grant.
  return <GrantWizard key={grantId} grantId={grantId} />;
}

function GrantWizard({ grantId }: { grantId: string }) {
  const { step = '' } = useParams();
  const wizard = useWizardAddress();
  const navigate = useNavigate();
  const records = useGrantRecords(grantId);
  const reading = useReading();
  const [typedName, setTypedName] = useState('');
  const decision = useSubmission((action: OgcAction) => decide(grantId, action));
  const { progress, body: decided, reply } = decision;
  const isSending = progress === 'underWay';
  useWaiting(isSending, t('wizard.status.sending'));
  // This return has to stay below the hooks, since React needs the same ones at each render. An
  // unknown step draws nothing.
  if (!isStep(step)) return null;

  const { confirm, success } = DECISIONS.DECLINE;
  // The address alone tells the action. At 'start' it is ACCEPT, though the participant may still
  // decline from there.
  const action: OgcAction = step === confirm || step === success ? 'DECLINE' : 'ACCEPT';
  const terms = records.agreement.data;
  const missing = incompleteBefore(STEPS, step, {
    action,
    terms,
    isRead: reading.isRead,
    typedName,
    progress,
  });
  // What was accepted is not asked for again.
  const result = progress === 'accepted' && decided ? DECISIONS[decided].success : undefined;
  // A result outranks the rest: after an accepted DECLINE, the address 'confirm' leads to
  // 'decline-success', not back to a question.
  const place = result ?? missing?.name ?? step;
  if (place !== step) {
    // Until the agreement has come, 'start' counts as incomplete, so a redirect would come too
    // early: a reloaded 'decline-confirm' may stay once the terms allow declining.
    return records.agreement.isLoading ? null : <Navigate to={`${wizard}/${place}`} replace />;
  }

  const goTo = (next: OgcStep) => navigate(`${wizard}/${next}`);
  if (step === OGC_PATH.START) {
    return (
      <AgreementStep
        records={records}
        reading={reading}
        inputValue={typedName}
        handleOnChange={setTypedName}
        handleOnAcceptAgreement={() => goTo(OGC_PATH.CONFIRM)}
        handleOnDeclineAgreement={() => goTo(OGC_PATH.DECLINE_CONFIRM)}
      />
    );
  }

  const texts = withServerTexts(t, records.serverTexts.data);
  if (step === DECISIONS[action].confirm) {
    // Nobody confirms what is not there to be read.
    if (records.serverTexts.isLoading) return null;
    // A failed decline is not told on the screen that asks about accepting, so the failed action
    // is compared with this one.
    return (
      <AgreementConfirmScreen
        key={action}
        title={texts.code(DECISIONS[action].question)}
        isSending={isSending}
        hasFailed={decision.hasFailed && decided === action}
        handleOnConfirm={() => decision.submit(action)}
        handleOnBack={() => goTo(OGC_PATH.START)}
      />
    );
  }
  // The redirect above leads here once the service has accepted. While sending is under way, the
  // confirm step already counts as complete, hence isLoading.
  return (
    <WizardSuccessScreen
      title={t(DECISIONS[action].title)}
      subtitle={reply?.address && texts.code('newogc.confirmemailmsg', '', { 0: reply.address })}
      closeButtonLabel={t('wizard.ogc.label.button.done')}
      isLoading={isSending}
    />
  );
}

const isStep = (name: string): name is OgcStep => STEPS.some((step) => step.name === name);
