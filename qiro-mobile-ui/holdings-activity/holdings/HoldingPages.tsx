import { Navigate, Route, Routes, useParams } from 'react-router';
import { isListingKey } from '../../core/filters/filterDefinitions.ts';
import { DetailsPage } from './details/DetailsPage.tsx';
import type { Holding, HoldingsFamily } from './holding.ts';
import { ListingPage } from './listing/ListingPage.tsx';
import { RecordDialogs } from './RecordDialogs.tsx';

/** The pages of the listing that the address names: its records and the details of each. */
export function HoldingPages<Row extends Holding>({ family }: { family: HoldingsFamily<Row> }) {
  const { listingId = '' } = useParams();
  const listing = isListingKey(listingId) && family.listings[listingId];
  if (!listing) return <Navigate to={family.route} replace />;

  const page = { family, listingId, listing };
  return (
    <>
      <RecordDialogs restrictionsResource={family.restrictionsResource} />
      <Routes>
        <Route index element={<ListingPage {...page} />} />
        <Route path=":recordId" element={<DetailsPage {...page} />} />
        <Route path="*" element={<Navigate to={family.route} replace />} />
      </Routes>
    </>
  );
}
