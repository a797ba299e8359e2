import { TRANSFER_FORM_TYPES } from '@zek/qiro-forms-ui/submission';
import { Route, Routes } from 'react-router';
import { WireFormStep } from './form-host/WireFormStep.tsx';

/** The transfer forms, one for each way in which money or shares leave the plan. */
export default function FormRoutes() {
  return (
    <Routes>
      {TRANSFER_FORM_TYPES.map((formType) => (
        <Route key={formType} path={formType} element={<WireFormStep key={formType} formType={formType} />} />
      ))}
    </Routes>
  );
}
