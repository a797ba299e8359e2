import { TRANSFER_FORM_TYPES } from '@zek/qiro-forms-ui/form-types';
import { Route, Routes } from 'react-router';
import EsppWizard from './espp-election/EsppWizard.tsx';
import { WireFormStep } from './espp-election/WireFormStep.tsx';
import OgcWizard from './grant-agreement/OgcWizard.tsx';
import TaxWizard from './tax-election/TaxWizard.tsx';

/** The wizards that the phone app opens over the current screen. */
export const WizardRoutes = () => (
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

/** The transfer forms, one for each way in which money or shares leave the plan. */
export const FormRoutes = () => (
  <Routes>
    {TRANSFER_FORM_TYPES.map((formType) => (
      <Route key={formType} path={formType} element={<WireFormStep key={formType} formType={formType} />} />
    ))}
  </Routes>
);
