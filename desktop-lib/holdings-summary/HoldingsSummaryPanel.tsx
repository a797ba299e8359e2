/*
 * Decides whether the holdings appear as a message, as charts or as tables. Both lists are shaped
 * anew on each render, the awards with the help of the other assets, and the two views share one
 * locale, currency and factor. The view is kept in state, which starts from the loaded assets or
 * from storage and changes with the switch.
 */
import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';
import { useState } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';
import { useLibraryTexts } from '../text/LibraryI18n.tsx';
import { HoldingsDataVisual } from './chart/HoldingsDataVisual.tsx';
import { NotificationSimple } from './controls/NotificationSimple.tsx';
import { Toggle } from './controls/Toggle.tsx';
import { textKeys } from './homepage/textKeys.ts';
import {
  type KolAssetItem,
  type OtherAssetItem,
  updateKolAssets,
  updateOtherHoldings,
} from './shapeHoldings.ts';
import { HoldingsDataTable } from './table/HoldingsDataTable.tsx';
import './HoldingsSummaryPanel.css';

/** Keeps the last chosen view for the next time. */
const VIEW_KEY = 'holdingsSummaryView';
/**
 * These are also the positions of the two sides of the switch, and storage holds them as text.
 */
const CHART = 0;
const TABLE = 1;

export interface HoldingsSummaryPanelProps {
  kolAssets?: readonly KolAssetItem[];
  otherAssets?: readonly OtherAssetItem[];
  hasKOLAssetsLoadingError?: boolean;
  hasOtherAssetsLoadingError?: boolean;
  /**
   * Matters for the first view only; the rows are drawn without it.
   */
  hasOtherAssetsLoaded?: boolean;
  locale?: string;
  /** The currency of the amounts, and what they are multiplied by. */
  code?: string;
  multiplier?: number;
}

/** The holdings as charts or in tables, with the switch between the two. */
export function HoldingsSummaryPanel({
  kolAssets = [],
  otherAssets = [],
  hasKOLAssetsLoadingError = false,
  hasOtherAssetsLoadingError = false,
  hasOtherAssetsLoaded = false,
  locale,
  code,
  multiplier,
}: HoldingsSummaryPanelProps) {
  const t = useLibraryTexts();
  // Runs at the first render only, so assets that arrive later do not change the view. Other
  // assets that are already there win over the stored choice.
  const [chosenView, setChosenView] = useState(() => {
    const hasOtherAssets = hasOtherAssetsLoaded && !hasOtherAssetsLoadingError && otherAssets.length > 0;
    return hasOtherAssets || readStorage(VIEW_KEY) === String(TABLE) ? TABLE : CHART;
  });
  const awardHoldings = updateKolAssets(kolAssets, otherAssets);
  const otherHoldings = updateOtherHoldings(otherAssets);
  const hasChart = awardHoldings.length > 0;
  // The charts leave out what is held elsewhere.
  const view = !hasChart && otherHoldings.length > 0 ? TABLE : chosenView;
  // An empty text or a 0 falls through as well: a code of '' goes on to the session and then to
  // USD, a multiplier of 0 becomes 1.
  const common = {
    awardHoldings,
    locale: locale || readStorage('locale', 'session') || 'en',
    code: code || readStorage('currencySymbol', 'session') || 'USD',
    multiplier: multiplier || 1,
    t,
  };

  // Storage changes only here, by a click on the switch; tables that show for want of a chart
  // leave the stored choice alone.
  const showView = (index: number) => {
    setChosenView(index);
    writeStorage(VIEW_KEY, String(index));
  };
  const renderContent = () => {
    const isEmpty = kolAssets.length === 0 && otherAssets.length === 0;
    // What did not load may hold something: nobody is told then that there is nothing.
    const cannotTell = isEmpty && (hasKOLAssetsLoadingError || hasOtherAssetsLoadingError);
    // One failed list does not hide the rows of the other: awards still show when the other assets
    // failed. Two errors give the message even if rows were passed.
    if (cannotTell || (hasKOLAssetsLoadingError && hasOtherAssetsLoadingError)) {
      return <NotificationSimple>{t(textKeys.HOMEPAGE_SUMMARY_CANNOT_BE_OBTAINED)}</NotificationSimple>;
    }
    if (isEmpty) {
      return <NotificationSimple>{t(textKeys.HOMEPAGE_NO_HOLDINGS_NOTE)}</NotificationSimple>;
    }
    // Both views stay mounted and only trade the hidden flag, so switching does not discard their
    // state.
    return (
      <>
        <Toggle
          active={view}
          onSwitch={showView}
          disabledTabIndex={hasChart ? undefined : CHART}
          flyoutContentLeft={t(textKeys.HOMEPAGE_TOGGLE_RIGHT)}
          flyoutContentRight={t(textKeys.HOMEPAGE_TOGGLE_LEFT)}
          dataUnique={[
            'MyHoldingsSummary/ToggleView/ChartViewSelected',
            'MyHoldingsSummary/ToggleView/TabularViewSelected',
          ]}
        >
          {[
            <SpriteIcon key="chart" name="chart-pie" className="kol-icon-chart-pie" />,
            <SpriteIcon key="table" name="list" className="kol-icon-list" />,
          ]}
        </Toggle>
        <HoldingsDataVisual {...common} hidden={view !== CHART} />
        <HoldingsDataTable {...common} otherHoldings={otherHoldings} hidden={view !== TABLE} />
      </>
    );
  };
  return <div className="homepage-holdings-summary-content-container">{renderContent()}</div>;
}
