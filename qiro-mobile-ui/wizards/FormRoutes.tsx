import { Route, Routes } from 'react-router';
import { NotYetBuilt } from './NotYetBuilt.tsx';

/** The transfer forms, one for each way in which money or shares leave the plan. */
export default function FormRoutes() {
  return (
    <Routes>
      {['ach', 'domestic', 'international', 'electronicShare'].map((formType) => (
        <Route key={formType} path={formType} element={<NotYetBuilt />} />
      ))}
    </Routes>
  );
}
