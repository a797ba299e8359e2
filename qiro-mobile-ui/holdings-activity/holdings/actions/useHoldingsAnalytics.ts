import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { reportClick } from '#core/analytics/analytics.ts';
import { titleOf } from '#core/holdings/holdingSummary.ts';
import { isHoldingsListing } from '#core/holdings/holdingsFilters.ts';
import { t } from '#core/texts/index.ts';
import { useHoldingsPath } from '../useHoldingsPath.ts';
import { actionLabel } from './holdingActions.ts';

interface HoldingsClick {
  /** Where the click was made, which decides its name. */
  eventType: keyof typeof clickNames;
  /** What the service calls the chosen action. */
  action?: string;
  /** The open tab of a record's details. */
  tabName?: string;
}

interface ClickedPlace {
  listingTitle: string;
  action: string;
  tabName: string;
}

const clickNames = {
  ARROW_CLICK: () => t('common.analytics.holdings.arrow'),
  PRODUCT_CLICK: ({ listingTitle }) => t('common.analytics.click.on', { name: listingTitle }),
  PRODUCT_DETAILS_CLICK: ({ tabName }) => t('common.analytics.click.on', { name: tabName }),
  DETAILS_ACTION_CLICK: ({ action }) =>
    t('common.analytics.button.click', {
      name:
        action === 'START_MODEL_TRANSACTION' ? t('common.analytics.start.transaction') : actionLabel(action),
    }),
  DROPDOWN_MENU_ACTION_CLICK: ({ action }) =>
    t('common.analytics.click.on.dropdown.action', { name: actionLabel(action) }),
} satisfies Record<string, (place: ClickedPlace) => string>;

/** Reports clicks in a listing or in the details of its records, with the place in which they were made. */
export function useHoldingsAnalytics(): (click: HoldingsClick) => void {
  const { tab, listingId } = useHoldingsPath();

  return ({ eventType, action = '', tabName = '' }) => {
    const listingTitle = isHoldingsListing(listingId) ? t(titleOf(listingId)) : '';
    const clickName = clickNames[eventType]({ listingTitle, action, tabName });
    const place = [tab === 'shares' ? t('holdings.shares') : t('holdings.awards'), listingTitle, tabName];
    reportClick(BANNER_CONSTANTS.APP_NAMES.HOLDINGS, clickName, {
      holdingType: place.filter(Boolean).join('|').toLowerCase(),
    });
  };
}
