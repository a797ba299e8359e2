/*
 * Names the product and counts the steps, with a badge while modeling. Step and count come from
 * the journey in the store, the name of the step from useStepName. Once an order is placed, the
 * count goes away.
 */
import { useId } from 'react';
import { Heading } from '#core/controls/Heading.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppSelector } from '#core/state.ts';
import { selectJourney } from '#core/steps/selectJourney.ts';
import { countSteps } from '#core/steps/steps.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import styles from './StepHeader.module.css';

/** What the participant is doing, and how far it has come. */
export function StepHeader() {
  const name = useStepName();
  const { placement, isOpenOrder } = useAppSelector(({ order }) => order);
  const { productIdentifier, transactionType } = useOrder();
  const { step, count } = countSteps(name, useAppSelector(selectJourney));
  // The page of a placed order says itself what was ordered.
  const isPlaced = name === 'finish' && placement.status === 'placed';
  // The first step never names a product, and a placed order does so only if it was an open one.
  const namesProduct = name !== 'preferences' && (!isPlaced || isOpenOrder);

  // Ties the count to the heading, so that a screen reader reads both when the heading gets the
  // focus.
  const stepId = useId();
  return (
    <div className={styles.header}>
      {transactionType === 'model' && <div className={styles.badge}>{t('transaction.RightRail.ME')}</div>}
      {productIdentifier && namesProduct && (
        <Heading priority={1} className={styles.product} aria-describedby={isPlaced ? undefined : stepId}>
          {t.code(`${productIdentifier}.name`)}
        </Heading>
      )}
      {!isPlaced && (
        <div id={stepId} className={styles.step}>
          {t('common.chevron.step', { step, count })}
        </div>
      )}
    </div>
  );
}
