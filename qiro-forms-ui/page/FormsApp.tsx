import '@zek/responsive-common-ui/tokens.css';
import './page.css';
import { createHashRouter, RouterProvider, useParams } from 'react-router';
import { isFormType } from '../engine/codes.ts';
import { WireForm } from '../engine/WireForm.tsx';

const router = createHashRouter([{ path: '/form/:formType', element: <FormRoute /> }]);

/** The page in which participants see and fill in their forms. */
export function FormsApp() {
  return <RouterProvider router={router} />;
}

function FormRoute() {
  const { formType } = useParams();
  return isFormType(formType) && <WireForm formType={formType} isStandalone />;
}
