import { ListWrapper } from '@zek/responsive-common-ui';
import { type ReactElement, useState } from 'react';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { ListContainer } from '#core/lists/ListContainer.tsx';

interface SummaryListProps {
  uniqueId: string;
  data: readonly object[];
  rowDecorator: ReactElement;
  backToTop?: boolean;
}

/** The list of a tab: short enough to be drawn whole, with the way to the legal texts at its end. */
export function SummaryList(props: SummaryListProps) {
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
