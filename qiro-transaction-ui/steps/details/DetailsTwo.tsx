import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { completePhase, keepOfOrder } from '#core/order/orderState.ts';
import { traitsOf } from '#core/order/products.ts';
import {
  selectDetailsTwoRequest,
  selectExerciseTypeRequest,
  selectOpenOrder,
  useOrder,
  useSelection,
} from '#core/order/selectOrder.ts';
import { useResource } from '#core/requests/resources.ts';
import { speaksOfExercising } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { SelectionGrid } from '../selection-grid/SelectionGrid.tsx';
import { SellChoices } from './SellChoices.tsx';

/** What is transacted, and when. */
export function DetailsTwo() {
  const order = useOrder();
  const openOrder = useAppSelector(selectOpenOrder);
  const lotsRequest = useAppSelector(selectDetailsTwoRequest);
  const exerciseTypeRequest = useAppSelector(selectExerciseTypeRequest);
  const { data, error, reload } = useResource('DETAILS_TWO', openOrder ? null : lotsRequest);
  // Grants can be barred from some kinds of exercise, and the order names its kind.
  const hasKind =
    !openOrder && order.grantsSelectionMode && traitsOf(order.productIdentifier).rows === 'grants';
  useResource('EXERCISE_TYPE', hasKind ? exerciseTypeRequest : null);
  const reply = openOrder?.details ?? data;
  const { total, available, terms, hasFault } = useSelection();
  const dispatch = useAppDispatch();
  const go = useGo();
  if (error) return <LoadFailure onRefresh={reload} />;

  const goOn = () => {
    dispatch(completePhase('detailsTwo'));
    go('/review');
  };

  return (
    <>
      <Heading priority={3}>
        {t(`detailView2.htag.part2.${speaksOfExercising(order) ? 'exercise' : 'shares'}`)}
      </Heading>
      {reply && <SellChoices reply={reply} />}
      <Heading priority={3}>{t('detailView2.htag.grant.details')}</Heading>
      <p>
        {t('detailView2.grant.details.what.to.sell')}: {formatShares(total, terms.hasFractions)}
      </p>
      <p>
        {t('detailView2.grant.exercisable.grants')}: {formatShares(available, terms.hasFractions)}
      </p>
      {reply && <SelectionGrid reply={reply} />}
      <StepFooter
        step={3}
        {...(!openOrder && { onBack: () => dispatch(keepOfOrder({ detailsView: 'one' })) })}
        onNext={goOn}
        isNextDisabled={total <= 0 || hasFault}
        dataCollection={t('data.collector.details2.next.button')}
      />
    </>
  );
}
