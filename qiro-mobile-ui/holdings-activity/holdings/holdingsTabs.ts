/*
 * Ties each tab of the holdings to its address, its summary component and the selector whose rows
 * decide whether it is offered. The awards summary is imported directly and wrapped by guarded,
 * while the other two come through a dynamic import of laterPages, with LoadingTab handed to
 * loadScreen beside it. The satisfies clause makes the compiler demand an entry for each
 * HoldingsTab, yet leaves the exact type of every entry as inferred.
 */
import type { ComponentType } from 'react';
import { guarded } from '#core/errors/Guarded.tsx';
import { loadScreen } from '#core/errors/loadScreen.tsx';
import { resources } from '#core/resources.ts';
import type { MobileState } from '#core/state.ts';
import type { TextKey } from '#core/texts/index.ts';
import { LoadingTab } from './HoldingsSkeleton.tsx';
import { HOLDINGS_ROUTE, type HoldingsTab } from './holdingsRoutes.ts';
import { AwardsSummaryTab } from './summary/AwardsSummaryTab.tsx';
import { selectAwardSummaries, selectShareSummaries } from './summary/selectSummaries.ts';

interface Tab {
  label: TextKey;
  route: string;
  Summary: ComponentType;
  /** What the tab lists. Without any of it, the tab is not offered. */
  selectRows: (state: MobileState) => readonly object[];
}

/** The tabs of the holdings, in their order. */
export const holdingsTabs = {
  awards: {
    label: 'holdings.awards',
    route: HOLDINGS_ROUTE.AWARDS,
    Summary: guarded(AwardsSummaryTab),
    selectRows: selectAwardSummaries,
  },
  shares: {
    label: 'holdings.shares',
    route: HOLDINGS_ROUTE.SHARES,
    Summary: loadScreen(async () => (await import('./laterPages.ts')).SharesSummaryTab, LoadingTab),
    selectRows: selectShareSummaries,
  },
  other: {
    label: 'holdings.other',
    route: HOLDINGS_ROUTE.OTHER,
    Summary: loadScreen(async () => (await import('./laterPages.ts')).OtherHoldingsTab, LoadingTab),
    selectRows: (state) => resources.select(state, 'OTHER_HOLDINGS_SUMMARY').data,
  },
} satisfies Record<HoldingsTab, Tab>;
