/*
 * Shows the modelled result of the contribution chosen so far, without electing anything.
 * ModelView first checks that the election can be modelled and otherwise redirects to the
 * contribution step. ModelPage then runs useModeling and picks between skeleton, error screen and
 * figures, and Model lays out the figures according to the preferred currency. Both the done
 * button and the failure footer lead back to the contribution step.
 */
import { number } from '@zek/responsive-common-ui/records';
import { readText } from '@zek/responsive-common-ui/resources';
import { Navigate } from 'react-router';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { usePreferredCurrency } from '#core/participant/usePreferredCurrency.ts';
import { DetailsList } from '../../frame/DetailsList.tsx';
import { DetailsSkeleton } from '../../frame/DetailsSkeleton.tsx';
import type { ElectionField } from '../../frame/ElectionDetailsGrid.tsx';
import { WizardFooterButtons } from '../../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { WizardSpacer } from '../../frame/WizardSpacer.tsx';
import { WizardStepHeader } from '../../frame/WizardStepHeader.tsx';
import { t } from '../../texts/index.ts';
import { ESPP_ELECTION_TYPE } from '../contribution/electionTypes.ts';
import { modelledPeriodFields } from '../details/offeringPeriodFields.tsx';
import { useEspp } from '../EsppContext.ts';
import { canBeModelled, ESPP_PATH } from '../election.ts';
import type { Modeling } from '../esppRecords.ts';
import { BackToContribution } from './BackToContribution.tsx';
import { MaximumShares } from './MaximumShares.tsx';
import { ModelCurrencyTable } from './ModelCurrencyTable.tsx';
import styles from './ModelView.module.css';
import { useModeling } from './useModeling.ts';

/** What the chosen contribution comes to, for a look before it is elected. */
export function ModelView() {
  // The check sits in a component of its own so that useModeling, called in ModelPage, does not
  // run for an election that cannot be modelled; a hook could not be skipped by a condition inside
  // one component. With replace, the back button does not return to this page and trigger the
  // redirect again.
  const { election, onFile, plan } = useEspp();
  return canBeModelled(election, onFile, plan) ? (
    <ModelPage />
  ) : (
    <Navigate to={`../${ESPP_PATH.CONTRIBUTION_ELECTION_MODEL}`} relative="path" replace />
  );
}

function ModelPage() {
  const { wording, goTo } = useEspp();
  const model = useModeling();
  const hasFailed = !model.isLoading && model.error !== null;
  // Set only when loading has ended without an error, so data left from an earlier run is not
  // drawn beside the skeleton or the error screen. The footer and the body both rely on this one
  // value, which keeps the done button and the figures together.
  const figures = model.isLoading || hasFailed ? undefined : model.data;
  return (
    <WizardPage
      header={
        <WizardStepHeader
          title={t('wizard.espp.header.model.title.contribution.election.modeling')}
          showSteps={false}
        />
      }
      footer={
        hasFailed ? (
          <BackToContribution />
        ) : (
          figures && (
            <WizardFooterButtons
              nextBtnLabel={wording('notification.edelDone') || t('wizard.espp.footer.label.button.done')}
              disabledNext={false}
              handleOnNext={() => goTo(ESPP_PATH.CONTRIBUTION_ELECTION_MODEL)}
            />
          )
        )
      }
    >
      {model.isLoading && <DetailsSkeleton />}
      {hasFailed && <ErrorSplashScreen handleOnRefresh={model.reload} style={{ height: '100%' }} />}
      {figures && <Model model={figures} />}
    </WizardPage>
  );
}

function Model({ model }: { model: Modeling }) {
  const { election, period, plan, companyName, texts, wording } = useEspp();
  const [currency] = usePreferredCurrency();
  // Decides where the deductions appear: for USD they join the base pay row in one list, and for
  // any other currency ModelCurrencyTable shows them in both currencies instead.
  const isInDollars = currency === 'USD';
  // Built on each render because its value comes from the election in the context and not from the
  // Modeling record that DetailsList is given.
  const basePay: ElectionField<Modeling> = {
    id: 'electionBasePay',
    label: t('wizard.model.view.details.fair.market.details.election.label', {
      basePayLabel: wording('notification.percentbasepay'),
    }),
    // Enrolling at the maximum shows that constant in place of a percentage. Otherwise a
    // percentAnnualBase of 10 gives "10%", and 0 still gives "0%" because ?? replaces only null
    // and undefined.
    value: () =>
      election.paycheckType === ESPP_ELECTION_TYPE.ENROLL_AT_MAX
        ? ESPP_ELECTION_TYPE.ENROLL_AT_MAX
        : `${election.percentAnnualBase ?? ''}%`,
  };
  // The purchase price heading takes the company name as value 0 and the period's start price,
  // turned into text, as value 1; swapping the keys would swap them in the sentence.
  return (
    <>
      <h2 className={styles.title}>{wording('notification.ESPPenrollmentmodelingdisc')}</h2>
      <DetailsList fields={modelledPeriodFields} record={period} context={{ t: texts }} />
      <WizardSpacer />
      <h2 className={styles.title}>
        {wording('notification.estmpurchaseprise', { 0: companyName, 1: readText(period.startPrice) })}
      </h2>
      <DetailsList
        fields={isInDollars ? [basePay, ...DEDUCTIONS] : [basePay]}
        record={model}
        context={{ t: texts }}
      />
      {!isInDollars && <ModelCurrencyTable model={model} />}
      {plan.displayMaxSharesPurchasable && (
        <>
          {isInDollars && <WizardSpacer />}
          <MaximumShares />
        </>
      )}
    </>
  );
}

/**
 * Shared by both deduction rows. The unit can be fixed to USD because these rows are used only
 * when the preferred currency is the dollar.
 */
const inDollars = { unit: () => ' (USD)', draw: number(2) };

/**
 * The ids name the dollar fields of Modeling, not their LocalValue counterparts. The labels are
 * text keys, unlike the base pay label, which t has already put into words.
 */
const DEDUCTIONS: readonly ElectionField<Modeling>[] = [
  { id: 'payCheckContValue', label: 'notification.perpaycheckdeduction', ...inDollars },
  { id: 'totalContValue', label: 'notification.totaloffperioddeductions', ...inDollars },
];
