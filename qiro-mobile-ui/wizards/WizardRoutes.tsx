import { Route, Routes } from 'react-router';
import { loadScreen } from '#core/errors/loadScreen.tsx';

const OgcWizard = loadScreen(async () => (await import('./grant-agreement/OgcWizard.tsx')).default);
const EsppWizard = loadScreen(async () => (await import('./espp-election/EsppWizard.tsx')).default);
const TaxWizard = loadScreen(async () => (await import('./tax-election/TaxWizard.tsx')).default);

/** The wizards that the phone app opens over the current screen. */
export default function WizardRoutes() {
  return (
    <Routes>
      <Route path="ogc/:grantId/:step" element={<OgcWizard />} />
      <Route path="espp/byId/:id/:step" element={<EsppWizard />} />
      <Route
        path="espp/byCompositeKey/:planId/:offeringPeriodId/:purchaseDate/:step"
        element={<EsppWizard />}
      />
      <Route path="tax/:grantId/:vestDate/:step" element={<TaxWizard />} />
    </Routes>
  );
}
