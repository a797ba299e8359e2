import { ListWrapper } from '@zek/responsive-common-ui';
import { useState } from 'react';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { ListContainer, type ListContainerProps } from '#core/lists/ListContainer.tsx';

type SummaryListProps<Record extends object> = Pick<
  ListContainerProps<Record>,
  'uniqueId' | 'data' | 'drawRow' | 'backToTop'
>;

/** The list of a tab: short enough to be drawn whole, with the way to the legal texts at its end. */
export function SummaryList<Record extends object>(props: SummaryListProps<Record>) {
  const [showsDisclosures, setShowsDisclosures] = useState(false);
  return (
    <ListWrapper>
      <ListContainer
        {...props}
        virtualizedList={false}
        endListRenderer={
          <DisclosuresRow
            showDisclosuresModal={showsDisclosures}
            handleDisclosuresRowClick={() => setShowsDisclosures(true)}
            handleCloseDisclosuresModal={() => setShowsDisclosures(false)}
          />
        }
      />
    </ListWrapper>
  );
}
