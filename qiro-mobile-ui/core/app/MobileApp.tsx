import { HashRouter, Route, Routes } from 'react-router';
import { line } from '../../line.ts';

/** The mobile app: everything that the phone app shows of holdings, activity, wizards and forms. */
export function MobileApp() {
  return (
    <HashRouter>
      <div data-version={line.version}>
        <Routes>
          <Route path="*" element={<p>Coming up</p>} />
        </Routes>
      </div>
    </HashRouter>
  );
}
