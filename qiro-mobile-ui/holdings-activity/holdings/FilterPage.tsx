import { useNavigate } from 'react-router';
import { FilterScreen } from '../../core/filters/FilterScreen.tsx';
import { useTexts } from '../../core/texts/index.ts';
import styles from './FilterPage.module.css';
import { HOLDINGS_ROUTE } from './holdingsRoutes.ts';
import { ListingHeader } from './listing/ListingHeader.tsx';
import { useHoldingsPath } from './useHoldingsPath.ts';

/** Where a listing is narrowed down. */
export default function FilterPage() {
  const t = useTexts();
  const navigate = useNavigate();
  const { tab, listingId } = useHoldingsPath();
  const goBack = () => navigate(HOLDINGS_ROUTE.PRODUCT(`${HOLDINGS_ROUTE.HOLDINGS}/${tab}`, listingId));
  return (
    <div className={styles.page}>
      <ListingHeader label={t('common.filter.label')} handleOnClick={goBack} />
      <FilterScreen actionPrefix={listingId} handleFilterClose={goBack} />
    </div>
  );
}
