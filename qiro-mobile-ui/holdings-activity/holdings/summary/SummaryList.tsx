import { useState } from 'react';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { ListContainer, type ListContainerProps } from '#core/lists/ListContainer.tsx';
import { t } from '#core/texts/index.ts';
import { UnseenTitle } from '#core/titles/ScreenTitle.tsx';
import { useIsBack } from '#core/transitions/PageTransition.tsx';

type SummaryListProps<Record extends object> = Pick<
  ListContainerProps<Record>,
  'uniqueId' | 'data' | 'drawRow' | 'backToTop'
>;

/** The list of a tab: short enough to be drawn whole, with the way to the legal texts at its end. */
export function SummaryList<Record extends object>(props: SummaryListProps<Record>) {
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
