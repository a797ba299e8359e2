/*
 * Shows the end of the wizard for a placed order as well as for a model, and `placement.status`
 * tells the two apart. `Finish` reports the outcome once, sets the heading and decides which ways
 * out the footer offers. `OrderSummary` reads the same state on its own and turns the shown trades
 * into label and value pairs through `outcomeRows`. Whether a form for instructions is offered
 * settles both the second button and what Done does.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { useEffect, useEffectEvent } from 'react';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { closeToaster } from '#core/dialogs/toaster.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { reportForm } from '#core/phone/analytics.ts';
import { closeHostModal } from '#core/phone/phone.ts';
import { askAboutInstructions } from '#core/placing/askAboutInstructions.tsx';
import { isFormElsewhere, offeredInstructionsForm } from '#core/placing/instructions.ts';
import { orderNumbersOf } from '#core/placing/orderNumbers.ts';
import { showOrders } from '#core/placing/showOrders.ts';
import { selectExerciseType, useSelection } from '#core/selection/selectSelection.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { focusHeading } from '#core/steps/focusHeading.ts';
import { addressOf } from '#core/steps/steps.ts';
import { useGo } from '#core/steps/useGo.ts';
import { useStepMark } from '#core/steps/useStepMark.ts';
import { t } from '#core/texts/index.ts';
import { hasInstructionsOnFile, type Trade } from '#core/worksheet/worksheet.ts';
import { ShownTrades } from '../review/ShownTrades.tsx';
import styles from './Finish.module.css';
import { outcomeRows, transactionName } from './outcomeRows.ts';

/** The last step: what became of the order. */
export default function Finish() {
  const { placement, worksheet } = useAppSelector((state) => state.order);
  const order = useOrder();
  const dispatch = useAppDispatch();
  const go = useGo();
  useStepMark('finish-page');
  const isPlaced = placement.status === 'placed';

  // An effect event reads `isPlaced` without making it a dependency. The effect below can thus
  // report on arrival and not again when the state changes.
  const report = useEffectEvent(() =>
    reportForm(
      isPlaced
        ? { milestone: t('adobe:analytics.order.placed.successfully'), transactionType: 'real' }
        : { milestone: t('adobe:analytics.modeling.exercise.completed.successfully') },
    ),
  );
  // The cleanup closes the toaster when the participant leaves, so that its message does not stay
  // over the next view.
  useEffect(() => {
    report();
    return () => {
      dispatch(closeToaster());
    };
  }, [dispatch]);

  // Null for a model, which has no proceeds to direct, and for cash, whose form is a step before
  // the order is placed.
  const form = isPlaced && !order.isCash ? offeredInstructionsForm(order) : null;
  // Done closes the wizard at once where no form is open. Otherwise it first asks about the
  // instructions, and only the answer 'instructions' leads on to the form from here.
  const leave = async () => {
    if (!form) return closeHostModal();
    const answer = await dispatch(askAboutInstructions({ canFillIn: true }));
    if (answer === 'instructions') go(addressOf('form', order));
  };

  // A model has Done as its one, primary button. A placed order has a second, primary one beside
  // it: the form where there is one, otherwise the order status.
  return (
    <div className="worksheetLeftRail">
      <img src={Icon.IconOk} alt="" className={styles.success} />
      <Heading priority={1} ref={focusHeading}>
        {isPlaced ? t('BIB.message.product', { 0: transactionName(order) }) : t('BIB.modelfinish.message')}
      </Heading>
      <OrderSummary />
      <FixedFooter>
        <WizardButton primary={!isPlaced} onClick={leave}>
          {t('button.done')}
        </WizardButton>
        {form && (
          <WizardButton primary onClick={() => go(addressOf('form', order))}>
            {t(
              hasInstructionsOnFile(worksheet) ? 'button.modify_instructions' : 'button.provide_instructions',
            )}
          </WizardButton>
        )}
        {isPlaced && !form && (
          <WizardButton primary onClick={() => dispatch(showOrders())}>
            {t('button.check.status')}
          </WizardButton>
        )}
      </FixedFooter>
    </div>
  );
}

/**
 * The summary is built inside `ShownTrades`, which hands over the trades to sum up, so the rows
 * follow whatever it shows.
 */
function OrderSummary() {
  const { placement, worksheet } = useAppSelector((state) => state.order);
  const exerciseType = useAppSelector(selectExerciseType);
  const order = useOrder();
  const selection = useSelection();
  const rowsOf = (trades: readonly Trade[]) => {
    // Null is what marks a model for `outcomeRows`, which then leaves out the order number and the
    // delivery. An empty string would read as a placed order without a number.
    const orderNumber = placement.status === 'placed' ? orderNumbersOf(placement, worksheet, trades) : null;
    return outcomeRows({ order, selection, exerciseType, trades, orderNumber });
  };

  // The label serves as the key of a row, so no two rows of one summary may share a label.
  return (
    <>
      <ShownTrades>
        {(trades) => (
          <dl className={styles.summary}>
            {rowsOf(trades).map(([label, value]) => (
              <div key={label}>
                <dt>{label}</dt>
                <dd>{value}</dd>
              </div>
            ))}
          </dl>
        )}
      </ShownTrades>
      {isFormElsewhere(order) && <p>{t('FinishPage.transfer.notification')}</p>}
    </>
  );
}
