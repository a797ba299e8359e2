/*
 * Loads what the distribution step needs and decides which page stands in its place: an error
 * screen, a skeleton, the list of accounts or the step itself. The election from useEspp drives
 * it, since the chosen method decides whether a form follows, whether wire fees are requested and
 * which accounts fit. Answers go back through answer, and the next render works out everything
 * from them again.
 */
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { resources } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { useFormAhead } from '../../form-host/laterFormPage.ts';
import { ElectionSkeleton } from '../../frame/ElectionSkeleton.tsx';
import { useAccountList } from '../../frame/useAccountList.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { t } from '../../texts/index.ts';
import { CarryForwardCheckbox } from '../CarryForwardCheckbox.tsx';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { EsppHeader } from '../EsppHeader.tsx';
import { accountsFor, hasElected } from '../election.ts';
import { useEsppResource } from '../esppResources.ts';
import { DistributionSelection } from './DistributionSelection.tsx';
import { formOf } from './distributionMethods.ts';

/** Asks whether the shares are kept or sold, and where they or the cash go. */
export function DistributionElectionStep() {
  const { election, onFile, answer, distributionMethods } = useEspp();
  // True for the methods that formOf knows, such as US_WIRE or TRANSFER; PW_ACCOUNT gives false.
  useFormAhead(formOf(election.distributionMethod) !== null);
  const dispatch = useAppDispatch();
  const methods = useEsppResource('DISTRIBUTION_METHODS');
  const isWired = election.distributionMethod === 'US_WIRE' || election.distributionMethod === 'INT_WIRE';
  // The hook has to run on every render, so the condition sits in its argument and not around the
  // call.
  const fees = useEsppResource(isWired ? 'WIRE_EXPRESS_DELIVERY_FEE' : null);
  const { accountNumber } = election;
  const accounts = accountsFor(election, distributionMethods);
  const accountList = useAccountList({
    title: t('wizard.espp.distribution.method.account.selection.modal.title'),
    accounts,
    selected: accountNumber,
    choose: (chosen) => answer({ accountNumber: chosen }),
  });

  // Failed fees replace the whole step just as failed methods do, and a refresh sends the failed
  // requests again.
  if (methods.error !== null || fees.error !== null) {
    return <ErrorSplashScreen handleOnRefresh={() => dispatch(resources.replyFailedRequests())} />;
  }
  // Loading fees do not hold up the page. They are handed down, and MethodContent draws a
  // placeholder for them.
  if (methods.isLoading) return <ElectionSkeleton />;

  // All hooks have run by here, so these early returns do not change their order.
  if (accountList.page) return accountList.page;

  return (
    <WizardPage
      header={
        <EsppHeader
          title={t('wizard.espp.header.title.distribution.elections')}
          info={
            hasElected(onFile)
              ? t('wizard.espp.header.info.distribution.and.election.summary.details')
              : t('wizard.espp.header.info.distribution.details')
          }
        />
      }
      footer={<EsppFooter />}
    >
      <DistributionSelection accounts={accounts} wireFees={fees} chooseAccount={accountList.open} />
      <CarryForwardCheckbox
        label="notification.carryfwddistributions"
        description="notification.maintaindistribution"
      />
    </WizardPage>
  );
}
