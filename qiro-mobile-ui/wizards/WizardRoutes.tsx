import { Route, Routes } from 'react-router';
import { NotYetBuilt } from './NotYetBuilt.tsx';

/** The wizards that the phone app opens over the current screen. */
export default function WizardRoutes() {
  return (
    <Routes>
      <Route path="ogc/:grantId/:step" element={<NotYetBuilt />} />
      <Route path="espp/byId/:id/:step" element={<NotYetBuilt />} />
      <Route
        path="espp/byCompositeKey/:planId/:offeringPeriodId/:purchaseDate/:step"
        element={<NotYetBuilt />}
      />
      <Route path="tax/:grantId/:vestDate/:step" element={<NotYetBuilt />} />
    </Routes>
  );
}
