import { useNavigate } from 'react-router';
import { FilterScreen } from '../../core/filters/FilterScreen.tsx';
import type { ListingKey } from '../../core/filters/filterDefinitions.ts';
import { HOLDINGS_ROUTE } from '../../core/holdings/holdingsRoutes.ts';
import { useTexts } from '../../core/texts/index.ts';
import styles from './FilterPage.module.css';
import { ListingHeader } from './listing/ListingHeader.tsx';

/** Where a listing is narrowed down. */
export default function FilterPage({ route, listingId }: { route: string; listingId: ListingKey }) {
  const t = useTexts();
  const navigate = useNavigate();
  const goBack = () => navigate(HOLDINGS_ROUTE.PRODUCT(route, listingId));
  return (
    <div className={styles.page}>
      <ListingHeader label={t('common.filter.label')} handleOnClick={goBack} />
      <FilterScreen actionPrefix={listingId} handleFilterClose={goBack} />
    </div>
  );
}
