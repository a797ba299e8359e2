/*
 * Lays out the question of contributing or stopping as radio options, each with its own nested
 * choices as content. The current step decides whether PaycheckOptions gets the modelled types and
 * whether the link to the model view appears. A choice goes through useChoose rather than straight
 * to the answer function of the context.
 */
import { RadioGroup } from '@zek/responsive-common-ui';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { CarryForwardCheckbox } from '../CarryForwardCheckbox.tsx';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { EsppHeader } from '../EsppHeader.tsx';
import { ESPP_PATH, hasElected } from '../election.ts';
import { ModelViewLink } from '../modelling/ModelViewLink.tsx';
import { DiscontinueOptions } from './DiscontinueOptions.tsx';
import { ESPP_CONTRIBUTION_TYPE } from './electionTypes.ts';
import { PaycheckOptions } from './PaycheckOptions.tsx';
import { useChoose } from './useChoose.ts';

const { ELECT, DISCONTINUE } = ESPP_CONTRIBUTION_TYPE;

/** Asks how much of each paycheck buys shares, or how the participant wants to stop. */
export function ContributionStep() {
  const { step, election, onFile, plan, wording } = useEspp();
  const choose = useChoose();
  // The name of the step is all that tells the modelled variant from the plain one.
  const isModelled = step === ESPP_PATH.CONTRIBUTION_ELECTION_MODEL;
  const question = t('wizard.section.contribution.selection.info');

  // Electing and stopping are locked by separate flags on file, so one can be open while the other
  // is disabled.
  const elect = {
    id: ELECT,
    displayName: wording('notification.electamounttocontribute'),
    disabled: !onFile.contributionElectionChangeAllowed,
    content: <PaycheckOptions isModelled={isModelled} />,
  };
  const discontinue = {
    id: DISCONTINUE,
    displayName: wording('notification.discontinuecontribution'),
    disabled: !onFile.stopElectionChangeAllowed,
    content: <DiscontinueOptions />,
  };

  // A plan with an empty allowedStopMethods gets no option to stop at all; a single allowed method
  // is enough to list it. The info in the header changes once the step is modelled or something
  // has been elected, and CarryForwardCheckbox renders nothing where the plan does not offer it.
  return (
    <WizardPage
      header={
        <EsppHeader
          title={t('wizard.espp.header.title.contribution.elections')}
          info={
            isModelled || hasElected(onFile)
              ? t('wizard.espp.header.info.contribution.and.election.summary.details')
              : t('wizard.espp.header.info.contribution.details')
          }
        />
      }
      footer={<EsppFooter />}
    >
      <WizardSpacer style={{ margin: '0 0 24px' }} />
      <p className={text.info}>{question}</p>
      <RadioGroup
        aria-label={question}
        data={plan.allowedStopMethods.length > 0 ? [elect, discontinue] : [elect]}
        selectedId={election.contributionType}
        handleSelect={(contributionType) => choose({ contributionType })}
        showContentOnClick={onFile.contributionElectionChangeAllowed}
      />
      {isModelled && <ModelViewLink />}
      <CarryForwardCheckbox
        label="notification.carryfwdcontributions"
        description="notification.clickheretomaintainyourcontribution"
      />
    </WizardPage>
  );
}
