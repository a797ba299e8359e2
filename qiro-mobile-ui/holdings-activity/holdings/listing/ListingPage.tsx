/*
 * Shows one type of holding as a list that can be filtered. The records come from the store
 * through the listing's selector, pass the filter and reach ListContainer, which draws them as
 * ListingRow. What the menus offer is loaded separately, and the state of that load chooses
 * between skeleton, failure and list. Every way out goes through an address: to the family's
 * route, to the filter or to the details of a record.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { retryCompanySettings } from '#core/company/retryCompanySettings.ts';
import { useFilter, useFilteredRecords } from '#core/filters/useFilter.ts';
import { titleOf } from '#core/holdings/holdingSummary.ts';
import { holdingsFilters } from '#core/holdings/holdingsFilters.ts';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { EmptyList } from '#core/lists/EmptyList.tsx';
import { ListContainer } from '#core/lists/ListContainer.tsx';
import { ListFailure } from '#core/lists/ListFailure.tsx';
import { useHostMessage } from '#core/requests/useHostMessage.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { useIsBack } from '#core/transitions/PageTransition.tsx';
import { useAvailableActions } from '../actions/useAvailableActions.ts';
import { useHoldingsAnalytics } from '../actions/useHoldingsAnalytics.ts';
import { useRecordActions } from '../actions/useRecordActions.ts';
import { addressOf, type Holding } from '../holding.ts';
import type { HoldingPageProps } from '../holdingsFamily.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { ListingHeader } from './ListingHeader.tsx';
import { ListingRow } from './ListingRow.tsx';
import { ListingSkeleton } from './ListingSkeleton.tsx';

/** All awards or shares of one type. A row shows once it is known what its menu offers. */
export function ListingPage<Item extends Holding>({ family, listingId, listing }: HoldingPageProps<Item>) {
  const { route, actionsResource, menu } = family;
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const report = useHoldingsAnalytics();
  const actionsOf = useRecordActions(family);
  const actions = useAvailableActions(actionsResource);
  const criteria = holdingsFilters[listingId];
  const [filter] = useFilter(listingId, criteria);
  // The second value marks the filter button and also picks the text of an empty list. With
  // "Exclude 0" on a single award with 0 unvested units, no record is left and the text speaks of
  // filter criteria.
  const [records, isNarrowed] = useFilteredRecords(
    listingId,
    criteria,
    useAppSelector(listing.selectRecords),
  );
  const [showsDisclosures, setShowsDisclosures] = useState(false);

  // An effect event needs no place in the dependencies, so the effect below runs when the page
  // mounts and not again when a render brings a new report function.
  const open = useEffectEvent(() => {
    report({ eventType: 'PRODUCT_CLICK' });
    dispatch(retryCompanySettings());
  });
  useEffect(() => open(), []);

  // The phone's message starts the same reload as the refresh button of the failure.
  useHostMessage('refetchData', actions.reload);

  const title = t(titleOf(listingId));
  // Shared by the arrow and the menu. It goes by addressOf and not by the id, because a record may
  // come without one.
  const showDetails = (record: Holding) =>
    navigate(HOLDINGS_ROUTE.DETAILS(route, listingId, addressOf(record)));

  return (
    <>
      <ListingHeader
        label={title}
        isFilterApplied={isNarrowed}
        handleOnClick={() => navigate(route)}
        handleFilter={() => navigate(HOLDINGS_ROUTE.FILTER(route, listingId))}
      />
      <ListContainer
        // Another filter gives another list, which starts at its top.
        uniqueId={`${listingId} ${JSON.stringify(filter)}`}
        memoScrollPos={useIsBack()}
        data={records}
        drawRow={(record, isLast) => (
          <ListingRow
            listing={listing}
            record={record}
            isLast={isLast}
            actions={actionsOf(record, {
              eventType: 'DROPDOWN_MENU_ACTION_CLICK',
              table: menu,
              openDetails: showDetails,
            })}
            onOpen={() => {
              // The arrow reports its click here, before the page is left. The same step from the
              // menu is reported under the event type that actionsOf is given.
              report({ eventType: 'ARROW_CLICK' });
              showDetails(record);
            }}
          />
        )}
        recordHeight={listing.rowHeight}
        isLoading={actions.isLoading}
        preloaderRenderer={<ListingSkeleton />}
        isError={Boolean(actions.error)}
        errorRenderer={<ListFailure onRefresh={actions.reload} />}
        noDataRenderer={<EmptyList label={title} isFilterApplied={isNarrowed} />}
        endListRenderer={
          records.length > 0 && (
            <DisclosuresRow
              showDisclosuresModal={showsDisclosures}
              handleDisclosuresRowClick={() => setShowsDisclosures(true)}
              handleCloseDisclosuresModal={() => setShowsDisclosures(false)}
            />
          )
        }
        backToTop
      />
    </>
  );
}
