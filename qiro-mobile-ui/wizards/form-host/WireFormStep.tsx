import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import { useEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useAppSelector } from '#core/store/mobileStore.ts';
import type { EsppAnswers } from '../espp-election/election.ts';
import { forgetEsppRecords } from '../espp-election/esppResources.ts';
import { ESPP_PATH } from '../espp-election/steps.ts';
import { areAnswersLost } from '../frame/lostAnswers.ts';
import { useAnswers } from '../frame/useAnswers.ts';
import { useForgetful } from '../frame/useForgetful.ts';
import { SettlementFormPage } from './SettlementFormPage.tsx';

/**
 * The transfer form of a stock purchase election. It has an address of its own, outside the wizard to which it
 * belongs and which it leads back to.
 */
export function WireFormStep({ formType }: { formType: TransferFormType }) {
  const wizard = useAppSelector(({ wizardAnswers }) => wizardAnswers.wizard);
  const [{ wireFormData, settlementDate }, answer] = useAnswers<EsppAnswers>(wizard);
  const navigate = useNavigate();
  const { key } = useLocation();
  useForgetful(wizard, forgetEsppRecords);
  useEffect(() => {
    // Nobody knows any more which election the form is for. The page may have come to the form more than once.
    if (key && areAnswersLost()) navigate(-1);
  }, [key, navigate]);

  return (
    <SettlementFormPage
      formType={formType}
      wizard={wizard}
      savedState={wireFormData}
      settlementDate={settlementDate}
      handleOnLeave={(form) => answer({ wireFormData: form, isFormComplete: false })}
      handleOnBack={() => {
        if (wizard) navigate(`${wizard}/${ESPP_PATH.DISTRIBUTION_ELECTION}`);
        else navigate(-1);
      }}
      handleOnNext={(form) => {
        answer({ wireFormData: form, isFormComplete: true });
        navigate(wizard ? `${wizard}/${ESPP_PATH.SUMMARY}` : '/activity/espp-elections');
      }}
    />
  );
}
