/*
 * Turns the offered payment options into a radio list and sends a new choice through
 * answerPayment, which also gets the configuration, into the shared election. The list keeps no
 * state of its own: the selected entry is read back from the election.
 */
import { RadioGroup } from '@zek/responsive-common-ui';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { answerPayment, defaultOf } from '../election.ts';
import { paymentTitle, withDefaultMark } from '../methods.ts';
import { useTaxElection } from '../TaxContext.ts';

/** The ways to pay the taxes, with what the chosen one means. */
export function TaxPaymentMethodOptions() {
  const { paymentOptions, configuration, election, answer } = useTaxElection();
  return (
    <RadioGroup
      aria-label={t('wizard.tax.step1.title.choose.tax.payment.method')}
      iconVariant="small"
      showContentOnClick
      selectedId={election.paymentMethod}
      handleSelect={(method) => {
        // Picking the selected method again must not answer anew, since answerPayment would then
        // run over an election that has not changed.
        if (method !== election.paymentMethod) answer(answerPayment(method, configuration));
      }}
      data={paymentOptions.map(({ method }) => ({
        id: method,
        displayName: withDefaultMark(paymentTitle(method), method === defaultOf(paymentOptions)),
        content: <p className={text.body}>{t.code(`wizard.tax.step1.payment.method.desc.${method}`, '')}</p>,
      }))}
    />
  );
}
