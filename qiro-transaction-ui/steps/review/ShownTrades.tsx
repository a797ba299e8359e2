import { type ReactNode, useState } from 'react';
import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { FRACTIONAL_TRADE, type Trade } from '#core/worksheet/worksheet.ts';
import { Switch } from '#kit';
import { RightRail } from '#steps/right-rail/RightRail.tsx';
import styles from './Review.module.css';

export interface ShownTradesProps {
  /** The type of trades that shows first, where there is one. */
  firstType?: string;
  /** Draws the trades that show at once. */
  children: (trades: readonly Trade[]) => ReactNode;
}

/**
 * The trades of the priced order. Where the company knows parts of a share, these are traded apart, and a switch leads
 * from the one type of trades to the other.
 */
export function ShownTrades({ firstType = '', children }: ShownTradesProps) {
  const [chosen, setChosen] = useState(firstType);
  const all = useAppSelector(({ order }) => order.worksheet?.trades) ?? [];
  const types = [...new Set(all.map(({ tradeType }) => tradeType))];
  const hasSwitch = useSelection().terms.hasFractions && types.length > 1;
  const [first = ''] = types;
  const shown = types.includes(chosen) ? chosen : first;
  const trades = hasSwitch ? all.filter(({ tradeType }) => tradeType === shown) : all;
  return (
    <>
      {hasSwitch && (
        <Switch
          className={styles.switch}
          data={types.map((tradeType) => ({
            id: tradeType,
            displayName: t.code(`order.summary.switch.${tradeType}`, tradeType),
          }))}
          selectedId={shown}
          handleSwitch={setChosen}
        />
      )}
      <RightRail isFSSTabSelected={trades[0]?.tradeType === FRACTIONAL_TRADE} />
      {children(trades)}
    </>
  );
}
