/*
 * Binds the shared holding pages to shares, as a constant bundle of route, listings, actions
 * resource and menu that HoldingPages works from.
 */
import type { Share } from '#core/holdings/holdingsResources.ts';
import { shareActions } from './actions/recordActions.ts';
import { HoldingPages } from './HoldingPages.tsx';
import type { HoldingsFamily } from './holdingsFamily.ts';
import { HOLDINGS_ROUTE } from './holdingsRoutes.ts';
import { shareListings } from './listings.ts';

const shares: HoldingsFamily<Share> = {
  route: HOLDINGS_ROUTE.SHARES,
  listings: shareListings,
  actionsResource: 'SHARES_SUMMARY_ACTIONS',
  menu: shareActions,
  // A lot is told apart by its unit number, where an award has its id.
  identify: ({ unitNumber }) => unitNumber,
};

/** The pages below the shares tab. */
export default function SharePages() {
  return <HoldingPages family={shares} />;
}
