import { IconButton, type IconButtonProps } from '@zek/responsive-common-ui';
import type { BannerAppName } from '@zek/responsive-common-ui/banner';
import { classes } from '@zek/responsive-common-ui/classes';
import { clickAttributes } from '#core/analytics/analytics.ts';
import { Picture } from '#core/icons/Picture.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import styles from './FilterButton.module.css';

interface FilterButtonProps extends IconButtonProps {
  /** The part of the app, and the name, under which its taps are recorded. */
  appName: BannerAppName;
  clickName: TextKey;
  isFilterApplied: boolean;
  indicatorTestId: string;
}

/** Opens the filter of a list. A red dot says that the list is narrowed. */
export function FilterButton({
  appName,
  clickName,
  isFilterApplied,
  indicatorTestId,
  className,
  ...rest
}: FilterButtonProps) {
  // The icon and the word carry them as well: a tap that is reported for either counts as one on the button.
  const attributes = clickAttributes(appName, clickName);
  return (
    <IconButton {...attributes} {...rest} className={classes(styles.filter, className)}>
      {isFilterApplied && <span className={styles.indicator} data-testid={indicatorTestId} />}
      <img {...attributes} src={Picture.Filter} alt="filter icon" />
      <span {...attributes}>{t('common.filter.label')}</span>
    </IconButton>
  );
}
