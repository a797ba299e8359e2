/*
 * Splits the holdings into two donuts with a shared legend between them. chartEntries does the
 * splitting, colouring and masking, and its two results are spread straight into ChartDonut. A
 * side without entries shows a notice in place of its donut, and a currency other than USD adds a
 * disclaimer on top. The texts come from the translation function that the parent passes in.
 */
import type { LibraryTexts } from '../../text/LibraryI18n.tsx';
import { NotificationSimple } from '../controls/NotificationSimple.tsx';
import { TitleWithTooltip } from '../controls/TitleWithTooltip.tsx';
import { textKeys } from '../homepage/textKeys.ts';
import type { HeldHoldingRow } from '../shapeHoldings.ts';
import { ChartDonut } from './ChartDonut.tsx';
import { chartEntries } from './chartEntries.ts';
import { Legend } from './Legend.tsx';
import './HoldingsDataVisual.css';

export interface HoldingsDataVisualProps {
  awardHoldings: readonly HeldHoldingRow[];
  /**
   * Switches only the class of the outer block, so the charts stay mounted and keep what they have
   * drawn.
   */
  hidden: boolean;
  multiplier: number;
  code: string;
  t: LibraryTexts;
}

/** What is held at KOL as two donuts: what is available and what is not. */
export function HoldingsDataVisual({ awardHoldings, hidden, multiplier, code, t }: HoldingsDataVisualProps) {
  const block = 'homepage-data-visual';
  const { available, unavailable, legend } = chartEntries(awardHoldings, t);
  // The legend gives way to a blank block only when both sides are masked. A side without entries
  // counts as not masked, so one masked donut beside an empty one still has its legend.
  const isAllMasked = available.isMasked && unavailable.isMasked;
  // Both donuts get the same currency, multiplier and label, so their totals can be compared. The
  // multiplier is applied when amounts are written and does not change the shares.
  const money = { code, multiplier, totalLabel: t(textKeys.HOMEPAGE_VALUE) };
  const title = (key: string) => <h3 className={`${block}-info-title`}>{t(key)}</h3>;
  return (
    <div className={hidden ? `${block}--hidden` : block}>
      {code !== 'USD' && (
        <TitleWithTooltip
          title={t(textKeys.HOMEPAGE_ONLY_USD_DISCLAIMER)}
          description={t(textKeys.HOMEPAGE_ONLY_USD_DISCLAIMER_TOOLTIP)}
          className={`${block}-notifier`}
          dataUniqueId="nonUSDNotification"
          customStyles={{ marginLeft: -5, marginTop: 7 }}
        />
      )}
      {available.data.length > 0 ? (
        <ChartDonut id="available" title={title(textKeys.HOMEPAGE_AVAILABLE)} {...available} {...money} />
      ) : (
        <NotificationSimple>{t(textKeys.HOMEPAGE_NO_AVAIL_ASSETS)}</NotificationSimple>
      )}
      {isAllMasked ? (
        <div className={`${block}-blank`} />
      ) : (
        legend.length > 0 && <Legend className={`${block}-legend`}>{legend}</Legend>
      )}
      {unavailable.data.length > 0 ? (
        <ChartDonut
          id="unavailable"
          title={title(textKeys.HOMEPAGE_UNAVAILABLE)}
          legendRight
          {...unavailable}
          {...money}
        />
      ) : (
        <NotificationSimple>{t(textKeys.HOMEPAGE_NO_UNAVAIL_ASSETS)}</NotificationSimple>
      )}
    </div>
  );
}
