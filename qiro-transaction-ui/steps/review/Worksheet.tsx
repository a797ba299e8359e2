import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { useState } from 'react';
import { Heading } from '#core/controls/Heading.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import type { TaxRateName } from '#core/worksheet/taxRates.ts';
import { FRACTIONAL_TRADE } from '#core/worksheet/worksheet.ts';
import { RightRail } from '#steps/right-rail/RightRail.tsx';
import styles from './Review.module.css';
import { ReviewDisclaimers } from './ReviewDisclaimers.tsx';
import { TaxRateEditor } from './TaxRateEditor.tsx';
import { TradeSwitch, useShownTrades } from './TradeSwitch.tsx';
import { WorksheetRows } from './WorksheetRows.tsx';

export interface WorksheetProps {
  /** Rates that are being changed, as they are typed. */
  typedRates: Partial<Record<TaxRateName, string>>;
  onTypeRate: (name: TaxRateName, typed: string | undefined) => void;
  onApplied: () => void;
}

/** What the order brings and costs, as it was priced. Cash is no more than its amount. */
export function Worksheet({ typedRates, onTypeRate, onApplied }: WorksheetProps) {
  const worksheet = useAppSelector(({ order }) => order.worksheet);
  const { productIdentifier, moveCashAmount } = useOrder();
  const [tradeType, setTradeType] = useState('MARKET');
  const trades = useShownTrades(tradeType);

  return (
    <>
      <TradeSwitch selected={tradeType} onChoose={setTradeType} />
      <RightRail isFSSTabSelected={trades[0]?.tradeType === FRACTIONAL_TRADE} />
      <Heading priority={3}>{t('review.worksheet.summary.title')}</Heading>
      {productIdentifier === 'GETCASH' && (
        <>
          <dl className={styles.rows}>
            <div>
              <dt>{t('review.flow.getCash.amount')}</dt>
              <dd>{formatNumberToCurrency(moveCashAmount, 'USD')}</dd>
            </div>
          </dl>
          <p>{`${t('common.cashdisbottomtxt1')} ${t('common.cashdisbottomtxt2')}`}</p>
        </>
      )}
      {worksheet &&
        trades.map((shown, index) => (
          <WorksheetRows
            key={index}
            trade={shown}
            // The rates are those of the whole order.
            {...(worksheet.taxRatesEnabled &&
              index === 0 && {
                editorOf: (name) => (
                  <TaxRateEditor
                    name={name}
                    worksheet={worksheet}
                    typed={typedRates[name]}
                    onType={(typed) => onTypeRate(name, typed)}
                    onApplied={onApplied}
                  />
                ),
              })}
          />
        ))}
      <ReviewDisclaimers disclaimers={worksheet?.disclaimers ?? []} />
    </>
  );
}
