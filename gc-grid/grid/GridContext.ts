import { createContext, type ReactNode, useContext } from 'react';
import { currentBuild, type GridBuild } from '../build.ts';
import {
  DEFAULT_CURRENCY,
  DEFAULT_LABELS,
  DEFAULT_LOCALE,
  type GridLabels,
  QA_LOCATOR,
} from '../constants.ts';

/** What all parts of one grid know. */
export interface GridSettings {
  build: GridBuild;
  uniqueGridClass: string;
  /** The name of the attribute by which tests find the grid's parts. */
  qaLocator: string;
  recordUniqueField: string;
  labels: GridLabels;
  locale: string;
  currencyCode: string;
  exchangeRate: number;
  currentStockPrice: number | false;
  /** Groups have neither arrows nor indents. */
  forceSimpleGrid: boolean;
  /** Groups show values of their own in the columns. */
  headerRowColumns: boolean;
  showSummary: boolean | 'outside';
  staticColumnsOnLeft: number;
  forceActionMenu: boolean;
  actionsPreloader: ReactNode;
  recordKeys: Readonly<Record<string, string>>;
}

export const defaultSettings: GridSettings = {
  build: currentBuild,
  uniqueGridClass: '',
  qaLocator: QA_LOCATOR,
  recordUniqueField: '',
  labels: DEFAULT_LABELS,
  locale: DEFAULT_LOCALE,
  currencyCode: DEFAULT_CURRENCY,
  exchangeRate: 1,
  currentStockPrice: false,
  forceSimpleGrid: false,
  headerRowColumns: false,
  showSummary: false,
  staticColumnsOnLeft: 0,
  forceActionMenu: false,
  actionsPreloader: null,
  recordKeys: {},
};

export const GridContext = createContext(defaultSettings);

/** The settings of the grid around a part of it, and the function that marks the part for tests. */
export function useGrid() {
  const settings = useContext(GridContext);
  const { qaLocator, uniqueGridClass } = settings;
  return { ...settings, mark: (suffix: string) => ({ [qaLocator]: `${uniqueGridClass}-${suffix}` }) };
}
