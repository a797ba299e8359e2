import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { buildComponentClickProps } from '#core/analytics/analytics.ts';
import { Picture } from '#core/icons/Picture.ts';
import { t } from '#core/texts/index.ts';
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
  // A tap is recorded for the very element that it hits.
  const clickProps = buildComponentClickProps({
    componentName: BANNER_CONSTANTS.APP_NAMES.HOLDINGS,
    clickName: 'common.analytics.holdings.filter',
  });
  return (
    <div className={styles.header} data-testid="stack-container">
      <BackTitle className={styles.title} data-testid="stack-backbutton" onClick={handleOnClick}>
        {label}
      </BackTitle>
      {handleFilter && (
        <button
          type="button"
          {...clickProps}
          className={styles.filter}
          data-testid="stack-filter-wrapper"
          onClick={handleFilter}
        >
          {isFilterApplied && (
            <span className={styles.indicator} data-testid="stack-filter-wrapper-filter-indicator" />
          )}
          <img {...clickProps} src={Picture.Filter} alt="filter icon" />
          <span {...clickProps}>{t('common.filter.label')}</span>
        </button>
      )}
    </div>
  );
}
