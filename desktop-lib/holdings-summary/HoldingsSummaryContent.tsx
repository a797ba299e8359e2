/*
 * Wraps the summary panel in its English texts and passes both lists through readRows first, so
 * that the panel gets rows even where a reply held null. The other props, locale among them, go on
 * unchanged.
 */
import { readRows } from '@zek/responsive-common-ui/resources';
import { LibraryI18n } from '../text/LibraryI18n.tsx';
import { HoldingsSummaryPanel, type HoldingsSummaryPanelProps } from './HoldingsSummaryPanel.tsx';
import { english } from './homepage/english.ts';
import type { KolAssetItem, OtherAssetItem } from './shapeHoldings.ts';

const dictionary = { en: english };

/** What a participant holds. Whatever the page's language, its texts are English. */
export const HoldingsSummaryContent = ({ kolAssets, otherAssets, ...props }: HoldingsSummaryPanelProps) => (
  <LibraryI18n locale="en" dictionary={dictionary}>
    <HoldingsSummaryPanel
      {...props}
      kolAssets={readRows<KolAssetItem>(kolAssets)}
      otherAssets={readRows<OtherAssetItem>(otherAssets)}
    />
  </LibraryI18n>
);
