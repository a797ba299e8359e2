import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { keepOfOrder } from '#core/order/orderState.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { placeOrder } from '#core/placing/placeOrder.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { requestWorksheet } from '#core/worksheet/requestWorksheet.ts';
import styles from './Review.module.css';

/** The third step: what the order brings and costs, and its placing. */
export default function Review() {
  const { worksheet, placement } = useAppSelector(({ order }) => order);
  const { productIdentifier, transactionType } = useOrder();
  const dispatch = useAppDispatch();
  const go = useGo();

  const open = useEffectEvent(async () => {
    if (!(await dispatch(requestWorksheet()))) go('/details');
  });
  useEffect(() => {
    open();
  }, []);

  const isModel = transactionType === 'model';
  const finish = () => {
    if (!isModel) return dispatch(placeOrder());
    dispatch(keepOfOrder({ placement: { status: 'modelled' } }));
    go('/finish');
  };

  return (
    <>
      {worksheet?.trades.map((trade) => (
        <dl key={trade.uniqueOrderReferenceId} className={styles.lines}>
          {trade.lines
            .filter(({ isShown }) => isShown)
            .map((line) => (
              <div key={line.labelCode}>
                <dt>{t.code(`reviewview.table.${line.labelCode}`)}</dt>
                <dd>
                  {line.total} {line.currency}
                </dd>
              </div>
            ))}
        </dl>
      ))}
      <StepFooter
        step={4}
        onBack={() => go('/details')}
        onNext={finish}
        nextLabel={t(isModel ? 'button.done' : 'button.placeorder')}
        isNextDisabled={!(worksheet || productIdentifier === 'GETCASH') || placement.status !== 'open'}
        dataCollection={t(`data.collector.review.placeorder.button.${isModel ? 'model' : 'real'}`)}
      />
    </>
  );
}
