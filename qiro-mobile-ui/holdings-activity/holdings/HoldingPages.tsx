/*
 * Serves awards and shares alike: the family passed in supplies the listings and the route to fall
 * back on. The listing is looked up from the address, then handed with its family to either the
 * listing page or the details page. Both can open a dialog through the provided setter, and it is
 * drawn here above them.
 */
import { useState } from 'react';
import { Navigate, Route, Routes, useParams } from 'react-router';
import { Guarded } from '#core/errors/Guarded.tsx';
import { isHoldingsListing } from '#core/holdings/holdingsFilters.ts';
import { DetailsPage } from './details/DetailsPage.tsx';
import { HoldingDialogs } from './dialogs/HoldingDialogs.tsx';
import { type HoldingDialog, ShowDialogProvider } from './dialogs/holdingDialog.ts';
import type { Holding } from './holding.ts';
import type { HoldingsFamily } from './holdingsFamily.ts';
import { ListingPage } from './listing/ListingPage.tsx';

/** The pages of the listing that the address names: its records and the details of each. */
export function HoldingPages<Item extends Holding>({ family }: { family: HoldingsFamily<Item> }) {
  const { listingId = '' } = useParams();
  // Lives as long as these pages, so leaving them drops an open dialog.
  const [dialog, showDialog] = useState<HoldingDialog | null>(null);
  // A valid listing of the other family finds no entry here: SHARES_ESPP below awards leads back
  // to the awards tab.
  const listing = isHoldingsListing(listingId) && family.listings[listingId];
  if (!listing) return <Navigate to={family.route} replace />;

  const page = { family, listingId, listing };
  return (
    <ShowDialogProvider value={showDialog}>
      {dialog && (
        <Guarded>
          <HoldingDialogs dialog={dialog} onClose={() => showDialog(null)} />
        </Guarded>
      )}
      <Routes>
        <Route index element={<ListingPage {...page} />} />
        <Route path=":recordId" element={<DetailsPage {...page} />} />
        <Route path="*" element={<Navigate to={family.route} replace />} />
      </Routes>
    </ShowDialogProvider>
  );
}
