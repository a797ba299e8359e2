import { ask } from '#core/dialogs/dialog.ts';
import { useData, useResource } from '#core/offer/resources.ts';
import { selectOpenOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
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
  const isOpenOrder = useAppSelector(({ order }) => order.isOpenOrder);
  const ticker = useData('PARTICIPANT_SUMMARY')?.ticker;
  const dispatch = useAppDispatch();
  const hasQuotes = hasPreferences || hasOpenOrder;
  useResource(line.loadsQuotesAhead && hasQuotes && ticker ? 'STOCK_INDEXES' : null);

  return (
    <div className={styles.rail}>
      {hasQuotes && (
        <RailLink
          icon={<Eye />}
          label={t('common.view.quotes')}
          onClick={() => dispatch(ask({ content: <StockQuotes />, hasCloseButton: true }))}
        />
      )}
      {(hasPreferences || isOpenOrder) && (
        <RailLink
          icon={<Eye />}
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

/** Drawn in the page: browsers start a document of its own for each picture in a file. */
const Eye = () => (
  <svg
    viewBox="0 0 24 24"
    role="img"
    aria-label="icon"
    fill="none"
    stroke="currentColor"
    strokeWidth="1.5"
    strokeLinejoin="round"
  >
    <path d="M2 12s4-6.5 10-6.5S22 12 22 12s-4 6.5-10 6.5S2 12 2 12z" />
    <circle cx="12" cy="12" r="3" />
  </svg>
);
