/*
 * Binds the shared holding pages to awards: one constant bundle of route, listings, actions
 * resource and menu goes to HoldingPages, which does the routing and rendering.
 */
import type { Award } from '#core/holdings/holdingsResources.ts';
import { awardActions } from './actions/recordActions.ts';
import { HoldingPages } from './HoldingPages.tsx';
import type { HoldingsFamily } from './holdingsFamily.ts';
import { HOLDINGS_ROUTE } from './holdingsRoutes.ts';
import { awardListings } from './listings.ts';

const awards: HoldingsFamily<Award> = {
  route: HOLDINGS_ROUTE.AWARDS,
  listings: awardListings,
  actionsResource: 'AWARDS_ACTIONS',
  menu: awardActions,
  // Awards are told apart by their own id.
  identify: ({ id }) => id,
};

/** The pages below the awards tab. */
export default function AwardPages() {
  return <HoldingPages family={awards} />;
}
