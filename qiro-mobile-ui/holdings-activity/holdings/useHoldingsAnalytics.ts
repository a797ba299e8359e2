import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { reportClick } from '#core/analytics/analytics.ts';
import { t } from '#core/texts/index.ts';
import { actionLabel } from './actions/holdingActions.ts';
import { awardListings, shareListings } from './listings.ts';
import { useHoldingsPath } from './useHoldingsPath.ts';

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

const listings = new Map(Object.entries({ ...awardListings, ...shareListings }));

/** Reports clicks in a listing or in the details of its records, with the place in which they were made. */
export function useHoldingsAnalytics(): (click: HoldingsClick) => void {
  const { tab, listingId } = useHoldingsPath();

  return ({ eventType, action = '', tabName = '' }) => {
    const listingTitle = t.code(listings.get(listingId)?.title);
    const clickName = clickNames[eventType]({ listingTitle, action, tabName });
    const place = [tab === 'shares' ? t('holdings.shares') : t('holdings.awards'), listingTitle, tabName];
    reportClick(BANNER_CONSTANTS.APP_NAMES.HOLDINGS, clickName, {
      holdingType: place.filter(Boolean).join('|').toLowerCase(),
    });
  };
}
