import { ListWrapper } from '@zek/responsive-common-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { HOST_MESSAGE } from '../../../core/configuration/appConfig.ts';
import { ErrorSplashScreen } from '../../../core/errors/ErrorSplashScreen.tsx';
import { isFilterApplied, selectFilteredRecords } from '../../../core/filters/selectFilteredRecords.ts';
import { useHostMessage } from '../../../core/host/useHostMessage.ts';
import { DisclosuresRow } from '../../../core/lists/DisclosuresRow.tsx';
import { EmptyList } from '../../../core/lists/EmptyList.tsx';
import { ListContainer } from '../../../core/lists/ListContainer.tsx';
import { invalidateResource } from '../../../core/requests/resourceActions.ts';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { selectRecord } from '../../../core/store/selectRecord.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { useRecordActions } from '../actions/useRecordActions.ts';
import type { Holding, HoldingPageProps } from '../holding.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import { useHoldingsAnalytics } from '../useHoldingsAnalytics.ts';
import { ListingHeader } from './ListingHeader.tsx';
import { ListingRow } from './ListingRow.tsx';
import { ListingSkeleton } from './ListingSkeleton.tsx';

/** The height of the tabs and of the header, in px. */
const HEIGHT_ABOVE = 100;

/** All awards or shares of one type. A row shows once it is known what its menu offers. */
export function ListingPage<Row extends Holding>({ family, listingId, listing }: HoldingPageProps<Row>) {
  const { route, actionsResource, menu } = family;
  const t = useTexts();
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const report = useHoldingsAnalytics();
  const actionsOf = useRecordActions(family);
  const slice = listing.select(useAppSelector(({ holdings }) => holdings));
  const actions = useAppSelector((state) => selectRecord(state, actionsResource));
  const [showsDisclosures, setShowsDisclosures] = useState(false);

  const reportOpening = useEffectEvent(() => report({ eventType: 'PRODUCT_CLICK' }));
  useEffect(() => reportOpening(), []);

  const reloadActions = () => dispatch(invalidateResource(actionsResource));
  useHostMessage(HOST_MESSAGE.REFETCH_DATA, reloadActions);

  const records = selectFilteredRecords(slice, listingId);
  const isNarrowed = isFilterApplied(listingId, slice.filter);
  const title = t(listing.title);
  const open = ({ id }: Holding) => navigate(HOLDINGS_ROUTE.DETAILS(route, listingId, id));

  return (
    <ListWrapper>
      <ListingHeader
        label={title}
        isFilterApplied={isNarrowed}
        handleOnClick={() => navigate(route)}
        handleFilter={() => navigate(HOLDINGS_ROUTE.FILTER(route, listingId))}
      />
      <ListContainer
        uniqueId="listing"
        data={records}
        rowDecorator={
          <ListingRow
            listing={listing}
            records={records}
            menuOf={(record) =>
              actionsOf(record, { eventType: 'DROPDOWN_MENU_ACTION_CLICK', table: menu, openDetails: open })
            }
            onOpen={(record) => {
              report({ eventType: 'ARROW_CLICK' });
              open(record);
            }}
          />
        }
        recordHeight={listing.rowHeight}
        isLoading={actions.isLoading}
        preloaderRenderer={<ListingSkeleton />}
        isError={Boolean(actions.error)}
        errorRenderer={<ErrorSplashScreen handleOnRefresh={reloadActions} />}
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
        viewportVerticalDisplacement={HEIGHT_ABOVE}
        backToTop
      />
    </ListWrapper>
  );
}
