/*
 * Shows the filter form of the listing that the address names, or a message where that name has no
 * filters. The header and the form leave through one shared function, which goes to the listing
 * itself.
 */
import { useNavigate } from 'react-router';
import { FilterScreen } from '#core/filters/FilterScreen.tsx';
import {
  type HoldingsListingKey,
  holdingsFilters,
  isHoldingsListing,
} from '#core/holdings/holdingsFilters.ts';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import styles from './FilterPage.module.css';
import { HOLDINGS_ROUTE } from './holdingsRoutes.ts';
import { ListingHeader } from './listing/ListingHeader.tsx';
import { useHoldingsPath } from './useHoldingsPath.ts';

/** Where a listing is narrowed down. */
export default function FilterPage() {
  const navigate = useNavigate();
  const { tab, listingId } = useHoldingsPath();
  // Builds the listing's address instead of stepping back in history, so it also works when the
  // filter was opened directly by its address.
  const goBack = () => navigate(HOLDINGS_ROUTE.PRODUCT(`${HOLDINGS_ROUTE.HOLDINGS}/${tab}`, listingId));
  return (
    <div className={styles.page}>
      <ListingHeader label={t('common.filter.label')} handleOnClick={goBack} />
      {isHoldingsListing(listingId) ? (
        <ListingFilter listingId={listingId} onClose={goBack} />
      ) : (
        <InfoMessage label={t('common.empty.filter')} />
      )}
    </div>
  );
}

interface ListingFilterProps {
  listingId: HoldingsListingKey;
  onClose: () => void;
}

/**
 * Kept apart from the page so that the data hook runs only once the listing id has been checked.
 */
function ListingFilter({ listingId, onClose }: ListingFilterProps) {
  // Both listings of shares show a part of one list.
  const isOfShares = listingId === 'SHARES_AWARDS' || listingId === 'SHARES_ESPP';
  return (
    <FilterScreen
      listing={listingId}
      criteria={holdingsFilters[listingId]}
      records={useData(isOfShares ? 'SHARES_SUMMARY' : listingId)}
      handleFilterClose={onClose}
    />
  );
}
