import { useAppSelector } from '#core/app/store.ts';
import { useSelection } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';
import type { Trade } from '#core/worksheet/worksheet.ts';
import { Switch } from '#kit';
import styles from './Review.module.css';

const useTrades = (): readonly Trade[] => useAppSelector(({ order }) => order.worksheet?.trades) ?? [];

/** Parts of a share are a trade of their own, where the company knows them. */
function useHasSwitch(): boolean {
  const { hasFractions } = useSelection().terms;
  return useTrades().length > 1 && hasFractions;
}

/** The trade that is looked at; the first, where there is no choice or none was made. */
export function useTrade(selected: string): Trade | undefined {
  const trades = useTrades();
  const chosen = useHasSwitch() && trades.find(({ tradeType }) => tradeType === selected);
  return chosen || trades[0];
}

/** What the review shows at once: trades of the chosen type, or all where there is no choice. */
export function useShownTrades(selected: string): readonly Trade[] {
  const trades = useTrades();
  const trade = useTrade(selected);
  return useHasSwitch() ? trades.filter(({ tradeType }) => tradeType === trade?.tradeType) : trades;
}

export interface TradeSwitchProps {
  selected: string;
  onChoose: (tradeType: string) => void;
}

/** Leads from one trade of the order to the other. */
export function TradeSwitch({ selected, onChoose }: TradeSwitchProps) {
  const trades = useTrades();
  const trade = useTrade(selected);
  if (!useHasSwitch()) return null;
  return (
    <Switch
      className={styles.switch}
      data={trades.map(({ tradeType }) => ({
        id: tradeType,
        displayName: t.code(`order.summary.switch.${tradeType}`, tradeType),
      }))}
      selectedId={trade?.tradeType ?? ''}
      handleSwitch={onChoose}
    />
  );
}
