import type { ReactNode } from 'react';
import { OTHER_HOLDINGS_VALUE_MASK } from '../homepage/constants.ts';
import { DonutRing } from './DonutRing.tsx';
import { amountText, type ChartEntry, shareText, totalOf } from './donutFigures.ts';
import './ChartDonut.css';

export interface ChartDonutProps {
  /** The id of the element that the chart is drawn into. */
  id: string;
  data?: readonly ChartEntry[];
  /** One colour for each entry. */
  colorPalette: readonly string[];
  /** The currency of the amounts. */
  code: string;
  multiplier?: number;
  /** The amounts are hidden: the mask shows in place of their total, and no segments. */
  isMasked?: boolean;
  size?: number;
  title?: ReactNode;
  totalLabel?: string;
  legendRight?: boolean;
}

/** Amounts as a ring around their total. */
export function ChartDonut({
  id,
  data = [],
  colorPalette,
  code,
  multiplier = 1,
  isMasked = false,
  size = 200,
  title,
  totalLabel = '',
  legendRight = false,
}: ChartDonutProps) {
  const name = `homepage-donut-${id}`;
  const money = { code, multiplier };
  const total = totalOf(data);
  const totalText = isMasked ? OTHER_HOLDINGS_VALUE_MASK : amountText(total, money);
  return (
    <div className="homepage-donut">
      {title && (
        <div className="homepage-donut-title" data-unique={`${name}-title`}>
          {title}
        </div>
      )}
      <div className="homepage-donut-container">
        <div className="homepage-donut-chart" data-unique={`${name}-chart`}>
          <DonutRing
            // Drawn anew whenever an amount changes.
            key={JSON.stringify([data, colorPalette, isMasked, size])}
            id={id}
            data={isMasked ? [] : data}
            colorPalette={colorPalette}
            money={money}
            size={size}
          />
          <div
            className={legendRight ? 'homepage-donut-donut--right ' : 'homepage-donut-donut'}
            style={{ width: size - 60, height: size - 60 }}
          >
            <div data-unique={`${name}-chart-total-label`}>
              {totalLabel} (<span data-unique={`${name}-chart-total-code`}>{code}</span>)
            </div>
            <div
              className="homepage-donut-total"
              // A long amount is written smaller, so that it stays in one line.
              style={{ fontSize: `min(18px, ${(1.6 * (size - 60)) / totalText.length}px)` }}
              data-unique={`${name}-chart-total-value`}
            >
              {totalText}
            </div>
          </div>
          {!isMasked && (
            <ul className="homepage-donut-figures">
              {data.map(({ type, value }, index) => (
                <li key={index}>
                  {type}: {shareText(Number(value) || 0, total)}, {amountText(Number(value) || 0, money)}{' '}
                  {code}
                </li>
              ))}
            </ul>
          )}
        </div>
      </div>
    </div>
  );
}
