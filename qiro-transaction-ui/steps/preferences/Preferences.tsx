import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { useId } from 'react';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { OptionGroup } from '#core/controls/OptionGroup.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { ask } from '#core/dialogs/dialog.ts';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { agreementsFor } from '#core/offer/agreements.ts';
import { useClosures } from '#core/offer/closures.ts';
import { findMode, isModeAllowed, isProductAllowed } from '#core/offer/preferences.ts';
import { traitsOf } from '#core/offer/products.ts';
import { useData, useResource } from '#core/offer/resources.ts';
import { type Answers, answered } from '#core/order/answers.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { formAnalytics } from '#core/phone/analytics.ts';
import { keepOfOrder, useAppDispatch, useAppSelector } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { checkIdentity, identityCheck } from './checkIdentity.tsx';
import styles from './Preferences.module.css';

/** Its text is cleaned by a library that nothing else on this step needs. */
const OrderAgreement = onDemand(async () => (await import('./OrderAgreement.tsx')).OrderAgreement, {
  Placeholder: FullScreenLoader,
  Failure: ({ retry }) => <LoadFailure onRefresh={retry} />,
});

const agreement = [OrderAgreement];
const checkAndAgreement = [identityCheck, ...agreement];

/** The first step: a real transaction or a model, and of what. */
export default function Preferences() {
  const { data: preferences, error, reload } = useResource('USER_PREFERENCE');
  const { transactionType, productIdentifier } = useOrder();
  const properties = useData('PROPERTIES');
  const prefilledProduct = useAppSelector(({ order }) => order.prefilledProduct);
  const { isClosed } = useClosures();
  const dispatch = useAppDispatch();
  const questionId = useId();
  const { goOn } = useSteps('preferences');
  useLoadAhead(line.hasIdentityCheck ? checkAndAgreement : agreement);
  if (error) return <LoadFailure onRefresh={reload} />;

  const products = findMode(preferences, transactionType)?.products ?? [];
  const productName = t.code(productIdentifier && `${productIdentifier}.name`);
  const choice = `${t.code(transactionType && `transaction.${transactionType}.name`)} - ${productName}`;

  const chooseMode = async (mode: string) => {
    if (!(await dispatch(answer('transactionType', mode as Answers['transactionType'])))) return;
    const offered = findMode(preferences, mode)?.products ?? [];
    if (prefilledProduct) {
      dispatch(keepOfOrder({ prefilledProduct: undefined }));
      const product = offered.find(({ code }) => code === prefilledProduct);
      if (product && isProductAllowed(product)) dispatch(answered('productIdentifier', product.code));
    }
    if (offered.length > 0 && (mode !== 'real' || offered.some(({ isOffered }) => isOffered))) return;
    await dispatch(
      showMessage({
        title: t('button.preferences.error.excercise.title'),
        content: t('transaction.no.excercise.data'),
        submit: t('button.ok'),
        submitType: 'button',
      }),
    );
    dispatch(answered('transactionType', undefined));
  };

  const agree = async () => {
    const { hash } = window.location;
    if (!preferences || (line.hasIdentityCheck && !(await dispatch(checkIdentity())))) return false;
    // Whoever has left the step meanwhile is asked nothing.
    if (window.location.hash !== hash) return false;
    const agreements = agreementsFor(productIdentifier, properties, preferences);
    const reply = await dispatch(
      ask({
        content: <OrderAgreement agreements={agreements} />,
        hasCloseButton: true,
        closeAnalytics: formAnalytics({ milestone: t('adobe:analytics.orderAgreement.close') }),
      }),
    );
    if (reply === 'cancel') dispatch(answered('transactionType', undefined));
    return reply === 'submit';
  };

  const leave = async () => {
    if (!traitsOf(productIdentifier).agreements || (await agree())) goOn();
  };

  return (
    <>
      <Heading priority={3} id={questionId}>
        {t('transaction.preferences.title1')}
      </Heading>
      <div className={styles.options} inert={isClosed}>
        <div role="radiogroup" aria-labelledby={questionId}>
          {preferences?.modes.map((entry) => (
            <OptionRadio
              key={entry.mode}
              group="TransactionType"
              value={entry.mode}
              selectedValue={transactionType}
              name={t.code(`transaction.${entry.mode}.name`)}
              isDisabled={!isModeAllowed(entry, preferences)}
              dataCollection={t.code(`data.collector.transactionType.radio.${entry.mode}`)}
              onChoose={chooseMode}
              description={t.code(`transaction.${entry.mode}.description`)}
            />
          ))}
        </div>
        {transactionType && (
          <OptionGroup
            question={t('transaction.preferences.title2')}
            priority={3}
            className={styles.products}
          >
            {products.map((product) => {
              const isChosen = product.code === productIdentifier;
              const isDisabled = !isProductAllowed(product);
              return (
                <OptionRadio
                  key={product.code}
                  group="exerciseType"
                  value={product.code}
                  selectedValue={productIdentifier}
                  name={t.code(`${product.code}.name`, product.code)}
                  isDisabled={isDisabled}
                  dataCollection={
                    line.marksOptions
                      ? t.code(`data.collector.exerciseType.${product.code.toLowerCase()}`)
                      : undefined
                  }
                  onChoose={(code) => dispatch(answer('productIdentifier', code))}
                  description={
                    (isDisabled || isChosen) &&
                    (product.isOffered
                      ? t.code(`${product.code}.tooltipMsg`, '')
                      : t('transaction.manual.blackout.info'))
                  }
                />
              );
            })}
          </OptionGroup>
        )}
      </div>
      <StepFooter
        onNext={leave}
        dataCollection={t('data.collector.preference.next.button')}
        nextDetails={
          line.reportsSteps ? { transactionType, productDetails: productName } : { milestone: choice }
        }
      />
    </>
  );
}
