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

/** The trades that show at once: those of the chosen type, or all where there is no choice. */
export function useShownTrades(selected: string): readonly Trade[] {
  const trades = useTrades();
  const hasSwitch = useHasSwitch();
  if (!hasSwitch) return trades;
  const { tradeType: shown } = trades.find(({ tradeType }) => tradeType === selected) ?? trades[0] ?? {};
  return trades.filter(({ tradeType }) => tradeType === shown);
}

export interface TradeSwitchProps {
  selected: string;
  onChoose: (tradeType: string) => void;
}

/** Leads from one trade of the order to the other. */
export function TradeSwitch({ selected, onChoose }: TradeSwitchProps) {
  const trades = useTrades();
  const [shown] = useShownTrades(selected);
  if (!useHasSwitch()) return null;
  return (
    <Switch
      className={styles.switch}
      data={trades.map(({ tradeType }) => ({
        id: tradeType,
        displayName: t.code(`order.summary.switch.${tradeType}`, tradeType),
      }))}
      selectedId={shown?.tradeType ?? ''}
      handleSwitch={onChoose}
    />
  );
}
