/*
 * Wraps the shared list container for the summary tabs, adding a title and a closing row that
 * opens the disclosures. Callers pass the data and the way to draw a row; the rest is fixed here.
 */
import { useState } from 'react';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { ListContainer, type ListContainerProps } from '#core/lists/ListContainer.tsx';
import { t } from '#core/texts/index.ts';
import { UnseenTitle } from '#core/titles/ScreenTitle.tsx';
import { useIsBack } from '#core/transitions/PageTransition.tsx';

/**
 * Narrowed to four props, so that a tab cannot override the settings that `SummaryList` makes
 * after spreading them.
 */
type SummaryListProps<Item extends object> = Pick<
  ListContainerProps<Item>,
  'uniqueId' | 'data' | 'drawRow' | 'backToTop'
>;

/** The list of a tab: short enough to be drawn whole, with the way to the legal texts at its end. */
export function SummaryList<Item extends object>(props: SummaryListProps<Item>) {
  // Held here rather than in the row, which only reports clicks and closing.
  const [showsDisclosures, setShowsDisclosures] = useState(false);
  return (
    <>
      <UnseenTitle>{t('common.type.holdings')}</UnseenTitle>
      <ListContainer
        {...props}
        virtualizedList={false}
        memoScrollPos={useIsBack()}
        endListRenderer={
          <DisclosuresRow
            showDisclosuresModal={showsDisclosures}
            handleDisclosuresRowClick={() => setShowsDisclosures(true)}
            handleCloseDisclosuresModal={() => setShowsDisclosures(false)}
          />
        }
      />
    </>
  );
}
