/*
 * Shows the second details step: the sale choices, the totals and the grid of lots. The lots come
 * from the open order's own details when there is one, and otherwise from a request built from the
 * store. SellChoices and SelectionGrid work from that same reply, while the totals come from the
 * derived selection. Leaving runs the notices first and moves on only if each of them is agreed
 * to.
 */
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { useResource } from '#core/offer/resources.ts';
import { selectOpenOrder, useOrder } from '#core/order/selectOrder.ts';
import {
  selectDetailsTwoRequest,
  selectExerciseTypeRequest,
  useSelection,
} from '#core/selection/selectSelection.ts';
import { speaksOfExercising } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { SelectionGrid } from '../selection-grid/SelectionGrid.tsx';
import { confirmNotices } from './confirmNotices.tsx';
import { DeliverySection } from './DeliverySection.tsx';
import styles from './DetailsTwo.module.css';
import { SellChoices } from './SellChoices.tsx';
import { useTermsNotice } from './useTermsNotice.ts';

/** What is transacted, and when. */
export function DetailsTwo() {
  const order = useOrder();
  const openOrder = useAppSelector(selectOpenOrder);
  const lotsRequest = useAppSelector(selectDetailsTwoRequest);
  const exerciseTypeRequest = useAppSelector(selectExerciseTypeRequest);
  const lotsOffered = useResource('DETAILS_TWO', openOrder ? null : lotsRequest);
  const exerciseType = useResource('EXERCISE_TYPE', exerciseTypeRequest);
  // The details of an open order win over fetched lots. The result is undefined while lots load,
  // and the parts that need it are then left out.
  const reply = openOrder?.details ?? lotsOffered.data;
  const { lacksPrice } = useSelection();
  const dispatch = useAppDispatch();
  const { goOn, goBack } = useSteps('detailsTwo');
  // This hook has to stay above the early return below, because React needs the same hooks to run
  // in the same order on each render.
  useTermsNotice();
  // Only the first failed resource is reloaded. If both failed, the lots are retried first, and a
  // remaining exercise type failure then brings the same screen back with its own reload.
  const failed = [lotsOffered, exerciseType].find(({ error }) => error);
  if (failed) return <LoadFailure onRefresh={failed.reload} />;

  // A declined notice resolves to false and leaves the participant on this step with the answers
  // intact.
  const leave = async () => {
    if (await dispatch(confirmNotices())) goOn();
  };

  const isTransfer = order.productIdentifier === 'TRANSFERSHARES';
  const hasMode = Boolean(order.grantsSelectionMode);
  // The grid waits for the choices it depends on. With a mode chosen and order types on offer, it
  // stays hidden until whenToSell is answered; without order types the mode is enough. A transfer
  // has no such choices and shows its lots straight away.
  const showsLots = isTransfer || (hasMode && (!reply?.hasOrderTypes || Boolean(order.whenToSell)));
  // A missing price replaces only the grid, so the choices above it stay usable.
  return (
    <>
      {!openOrder && !isTransfer && (
        <Heading priority={3}>
          {t(`detailView2.htag.part2.${speaksOfExercising(order) ? 'exercise' : 'shares'}`)}
        </Heading>
      )}
      {reply && !isTransfer && <SellChoices reply={reply} />}
      {!openOrder && (hasMode || isTransfer) && (
        <>
          <Heading priority={3}>{t('detailView2.htag.grant.details')}</Heading>
          <Totals />
        </>
      )}
      {reply &&
        showsLots &&
        (lacksPrice ? (
          <LoadFailure isPart onRefresh={lotsOffered.reload} />
        ) : (
          <SelectionGrid reply={reply} />
        ))}
      {openOrder && <DeliverySection />}
      <StepFooter
        // Analytics count the steps of new orders alone.
        {...(openOrder ? { nextDetails: null } : { onBack: goBack })}
        onNext={leave}
        dataCollection={t('data.collector.details2.next.button')}
      />
    </>
  );
}

/** How much is transacted, and how much there is. */
function Totals() {
  // Both figures follow the same fraction rule from the terms, so they can be compared digit for
  // digit.
  const { total, available, terms } = useSelection();
  return (
    <dl className={styles.totals}>
      <div>
        <dt>{t('detailView2.grant.details.what.to.sell')}</dt>
        <dd>{formatShares(total, terms.hasFractions)}</dd>
      </div>
      <div>
        <dt>{t('detailView2.grant.exercisable.grants')}</dt>
        <dd>{formatShares(available, terms.hasFractions)}</dd>
      </div>
    </dl>
  );
}
