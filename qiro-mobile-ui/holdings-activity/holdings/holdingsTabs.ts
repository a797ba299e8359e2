import type { ComponentType } from 'react';
import { loadScreen } from '../../core/screens/loadScreen.tsx';
import type { HoldingsState } from '../../core/store/holdingsReducer.ts';
import type { TextKey } from '../../core/texts/index.ts';
import { LoadingTab } from './HoldingsSkeleton.tsx';
import { HOLDINGS_ROUTE, type HoldingsTab } from './holdingsRoutes.ts';
import { summariseShares } from './summary/summariseShares.ts';

interface Tab {
  label: TextKey;
  route: string;
  Summary: ComponentType;
  /** A tab without records is not offered. */
  hasRecords: (holdings: HoldingsState) => boolean;
}

/** The tabs of the holdings, in their order. */
export const holdingsTabs = {
  awards: {
    label: 'holdings.awards',
    route: HOLDINGS_ROUTE.AWARDS,
    Summary: loadScreen(async () => (await import('./summary/AwardsSummaryTab.tsx')).default, LoadingTab),
    hasRecords: ({ awards: { rsa, options, sar, rc, psa, pc } }) =>
      [rsa, options, sar, rc, psa, pc].some(({ fetch }) => fetch.data.length > 0),
  },
  shares: {
    label: 'holdings.shares',
    route: HOLDINGS_ROUTE.SHARES,
    Summary: loadScreen(async () => (await import('./summary/SharesSummaryTab.tsx')).default, LoadingTab),
    hasRecords: ({ shares }) => summariseShares(shares.summary.fetch.data).length > 0,
  },
  other: {
    label: 'holdings.other',
    route: HOLDINGS_ROUTE.OTHER,
    Summary: loadScreen(async () => (await import('./summary/OtherHoldingsTab.tsx')).default, LoadingTab),
    hasRecords: ({ other }) => other.summary.fetch.data.length > 0,
  },
} satisfies Record<HoldingsTab, Tab>;
