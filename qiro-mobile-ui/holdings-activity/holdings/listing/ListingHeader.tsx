import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { FilterButton } from '#core/filters/FilterButton.tsx';
import { BackTitle } from '#core/titles/BackTitle.tsx';
import styles from './ListingHeader.module.css';

interface ListingHeaderProps {
  label: string;
  handleOnClick: () => void;
  /** Opens the filter; without it there is none. */
  handleFilter?: () => void;
  isFilterApplied?: boolean;
}

/** The title of a page, which is also the way back, and the way to its filter. */
export function ListingHeader({
  label,
  handleOnClick,
  handleFilter,
  isFilterApplied = false,
}: ListingHeaderProps) {
  return (
    <div className={styles.header} data-testid="stack-container">
      <BackTitle className={styles.title} data-testid="stack-backbutton" onClick={handleOnClick}>
        {label}
      </BackTitle>
      {handleFilter && (
        <FilterButton
          className={styles.filter}
          data-testid="stack-filter-wrapper"
          indicatorTestId="stack-filter-wrapper-filter-indicator"
          appName={BANNER_CONSTANTS.APP_NAMES.HOLDINGS}
          clickName="common.analytics.holdings.filter"
          isFilterApplied={isFilterApplied}
          onClick={handleFilter}
        />
      )}
    </div>
  );
}
