import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { ask } from '#core/dialogs/dialog.ts';
import { selectOpenOrder } from '#core/order/selectOrder.ts';
import { useData, useResource } from '#core/requests/resources.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { pictures } from './pictures.ts';
import { RailLink } from './RailLink.tsx';
import styles from './RightRail.module.css';
import { StockQuotes } from './StockQuotes.tsx';
import { TransactionSummary } from './TransactionSummary.tsx';

export interface RightRailProps {
  /** The part of a share is shown, which is sold apart. */
  isFSSTabSelected?: boolean;
}

/** Leads to the quotes and to what the order has come to so far. */
export function RightRail({ isFSSTabSelected = false }: RightRailProps) {
  const hasPreferences = useData('USER_PREFERENCE') !== undefined;
  const hasOpenOrder = useAppSelector((state) => selectOpenOrder(state) !== undefined);
  const isOpenOrder = useAppSelector(({ order }) => order.participantType === 'Modify');
  const ticker = useData('PARTICIPANT_SUMMARY')?.ticker;
  const dispatch = useAppDispatch();
  const hasQuotes = hasPreferences || hasOpenOrder;
  useResource(line.loadsQuotesAhead && hasQuotes && ticker ? 'STOCK_INDEXES' : null);

  return (
    <div className={styles.rail}>
      {hasQuotes && (
        <RailLink
          icon={pictures.eye}
          label={t('common.view.quotes')}
          onClick={() => dispatch(ask({ content: <StockQuotes />, hasCloseButton: true }))}
        />
      )}
      {(hasPreferences || isOpenOrder) && (
        <RailLink
          icon={pictures.eye}
          label={t('common.view.summary')}
          onClick={() =>
            dispatch(
              ask({
                content: <TransactionSummary isFSSTabSelected={isFSSTabSelected} />,
                hasCloseButton: true,
              }),
            )
          }
        />
      )}
    </div>
  );
}
