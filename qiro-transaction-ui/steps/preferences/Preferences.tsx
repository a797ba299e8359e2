/*
 * Asks for the mode and the product, and lets the participant go on once the conditions of that
 * choice are met. Each choice is dispatched to the order and read back from there, so the options
 * show what is stored. Next runs leave, which awaits the identity check where the line has one,
 * then the agreement, and moves on only if neither stops it. The two dialogs are loaded ahead, so
 * that they are at hand by then.
 */
import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { useId } from 'react';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { OptionRadio } from '#core/controls/OptionRadio.tsx';
import { useClosures } from '#core/offer/closures.ts';
import { findMode, isModeAllowed } from '#core/offer/preferences.ts';
import { traitsOf } from '#core/offer/products.ts';
import { useResource } from '#core/offer/resources.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch } from '#core/state.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { agreeToTerms, OrderAgreement } from './agreeToTerms.tsx';
import { checkIdentity, identityCheck } from './checkIdentity.tsx';
import { chooseMode } from './chooseMode.ts';
import styles from './Preferences.module.css';
import { ProductOptions } from './ProductOptions.tsx';

/**
 * Both lists are built once, so the hook that loads ahead gets the same list on each render.
 */
const agreement = [OrderAgreement];
const checkAndAgreement = [identityCheck, ...agreement];

/** The first step: a real transaction or a model, and of what. */
export default function Preferences() {
  const { data: preferences, error, reload } = useResource('USER_PREFERENCE');
  const { transactionType, productIdentifier } = useOrder();
  const { isClosed } = useClosures();
  const dispatch = useAppDispatch();
  const questionId = useId();
  const { goOn } = useSteps('preferences');
  useLoadAhead(line.hasIdentityCheck ? checkAndAgreement : agreement);
  // An empty list of modes counts as a failure, as nothing could be chosen. While the preferences
  // are loading the length is undefined, not 0, so the step is drawn without options.
  if (error || preferences?.modes.length === 0) return <LoadFailure onRefresh={reload} />;

  const productName = t.code(productIdentifier && `${productIdentifier}.name`);
  // Joins the names of mode and product with a dash; it is reported as the milestone where the
  // line does not report steps.
  const choice = `${t.code(transactionType && `transaction.${transactionType}.name`)} - ${productName}`;

  // A product without agreements skips the identity check too and goes straight on.
  const leave = async () => {
    if (traitsOf(productIdentifier).agreements) {
      // Noted before the first wait, for comparison after it. If Next was pressed at "#/" and the
      // address is "#/details" when the check ends, the two differ and no agreement opens.
      const { hash } = window.location;
      // Has to come before the agreement: a check that ends in false leaves the participant on
      // this step with the choice kept.
      if (line.hasIdentityCheck && !(await dispatch(checkIdentity()))) return;
      // Whoever has left the step meanwhile is asked nothing.
      if (window.location.hash !== hash || !(await dispatch(agreeToTerms()))) return;
    }
    goOn();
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
              onChoose={() => dispatch(chooseMode(entry.mode))}
              description={t.code(`transaction.${entry.mode}.description`)}
            />
          ))}
        </div>
        {transactionType && (
          <ProductOptions products={findMode(preferences, transactionType)?.products ?? []} />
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
