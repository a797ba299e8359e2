import { LibraryI18n } from '../text/LibraryI18n.tsx';
import { HoldingsSummaryPanel, type HoldingsSummaryPanelProps } from './HoldingsSummaryPanel.tsx';
import { english } from './homepage/english.ts';

const dictionary = { en: english };

/** What a participant holds. Whatever the page's language, its texts are English. */
export const HoldingsSummaryContent = (props: HoldingsSummaryPanelProps) => (
  <LibraryI18n locale="en" dictionary={dictionary}>
    <HoldingsSummaryPanel {...props} />
  </LibraryI18n>
);
