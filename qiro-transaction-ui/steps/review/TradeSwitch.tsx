import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import type { Trade } from '#core/worksheet/worksheet.ts';
import { Switch } from '#kit';
import styles from './Review.module.css';

const useTrades = (): readonly Trade[] => useAppSelector(({ order }) => order.worksheet?.trades) ?? [];

/** The types of trades between which there is a choice: parts of a share are traded apart, where the company knows them. */
function useTradeTypes(): readonly string[] {
  const { hasFractions } = useSelection().terms;
  const types = [...new Set(useTrades().map(({ tradeType }) => tradeType))];
  return hasFractions && types.length > 1 ? types : [];
}

/** The trades that show at once: those of the chosen type, or all where there is no choice. */
export function useShownTrades(selected: string): readonly Trade[] {
  const trades = useTrades();
  const types = useTradeTypes();
  if (types.length === 0) return trades;
  const shown = types.includes(selected) ? selected : types[0];
  return trades.filter(({ tradeType }) => tradeType === shown);
}

export interface TradeSwitchProps {
  selected: string;
  onChoose: (tradeType: string) => void;
}

/** Leads from one trade of the order to the other. */
export function TradeSwitch({ selected, onChoose }: TradeSwitchProps) {
  const types = useTradeTypes();
  const [shown] = useShownTrades(selected);
  if (types.length === 0) return null;
  return (
    <Switch
      className={styles.switch}
      data={types.map((tradeType) => ({
        id: tradeType,
        displayName: t.code(`order.summary.switch.${tradeType}`, tradeType),
      }))}
      selectedId={shown?.tradeType ?? ''}
      handleSwitch={onChoose}
    />
  );
}
