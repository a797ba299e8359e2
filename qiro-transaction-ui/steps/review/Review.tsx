/*
 * Prices the order when the step opens and after a tax rate is applied, has the shares attested,
 * and places the order on request. A pricing that finds the order cannot be placed leads back to
 * the details, and so does a refused attestation. Typed rates are held here because they decide
 * both what the worksheet shows and whether the footer may place the order.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { answered } from '#core/order/answers.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { canStillBePlaced } from '#core/placing/placement.ts';
import { startPlacing } from '#core/placing/startPlacing.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useGo } from '#core/steps/useGo.ts';
import { useStepMark } from '#core/steps/useStepMark.ts';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { requestWorksheet } from '#core/worksheet/requestWorksheet.ts';
import { rateText, TAX_RATE_NAMES, type TaxRateName } from '#core/worksheet/taxRates.ts';
import { line } from '#line';
import { attestShares } from './attestShares.tsx';
import { Worksheet } from './Worksheet.tsx';

/**
 * Compares both rates in the same notation, so that a mere difference in writing does not count as
 * a change.
 */
const isUnapplied = (typed: string | undefined, applied: string | number) =>
  typed !== undefined && rateText(typed) !== rateText(applied);

/** What the order brings and costs, and its placing. */
export default function Review() {
  const placement = useAppSelector((state) => state.order.placement);
  const order = useOrder();
  const [typedRates, setTypedRates] = useState<Partial<Record<TaxRateName, string>>>({});
  const [isPlacing, setIsPlacing] = useState(false);
  const pricing = useRef<AbortController>(null);
  const dispatch = useAppDispatch();
  const { goTo, goOn, goBack } = useSteps('review');
  const go = useGo();
  useStepMark('review-page');

  // A new pricing aborts the one before. The signal is taken locally, because the ref may hold a
  // newer controller once the awaits return; an aborted run must neither navigate nor take back an
  // answer.
  const price = async () => {
    pricing.current?.abort();
    pricing.current = new AbortController();
    const { signal } = pricing.current;
    const canBePlaced = await dispatch(requestWorksheet(signal));
    if (signal.aborted) return;
    if (!canBePlaced) return goBack();
    if ((await dispatch(attestShares())) || signal.aborted) return;
    // Without the shares, the costs have to be covered in another way.
    dispatch(answered('coverCost', undefined));
    goTo('detailsOne');
  };
  const open = useEffectEvent(() => {
    // An order that was sent is not priced again: the review shows the prices by which it was placed.
    if (canStillBePlaced(placement)) price();
  });
  useEffect(() => {
    open();
    // Leaving the step ends its pricing, so that a late answer cannot move the participant
    // elsewhere.
    return () => pricing.current?.abort();
  }, []);

  const place = async () => {
    setIsPlacing(true);
    const outcome = await dispatch(startPlacing());
    if (outcome === 'done') goOn();
    else if (outcome === 'withoutInstructions') go('/finish/form/save-failure');
    else if (!line.closesReviewOnPress) setIsPlacing(false);
  };

  const isModel = order.transactionType === 'model';
  // Any rate typed but not applied holds the button.
  const hasUnapplied = TAX_RATE_NAMES.some((name) => isUnapplied(typedRates[name], order[name]));
  return (
    <>
      <Worksheet
        typedRates={typedRates}
        onTypeRate={(name, typed) => setTypedRates((rates) => ({ ...rates, [name]: typed }))}
        onApplied={price}
      />
      <StepFooter
        onBack={goBack}
        onNext={place}
        nextLabel={t(isModel && !hasUnapplied ? 'button.done' : 'button.placeorder')}
        isBinding
        isHeld={isPlacing || hasUnapplied}
        dataCollection={t(`data.collector.review.placeorder.button.${isModel ? 'model' : 'real'}`)}
        nextDetails={{ transactionType: order.transactionType }}
      />
    </>
  );
}
