import { type ReactNode, useLayoutEffect, useState } from 'react';
import { UNSAFE_createHashHistory as createHashHistory, Router } from 'react-router';

/**
 * Keeps the route in the page's address, after "#". The library's router of this name brings its links, forms and
 * server rendering into the page, and leaves the old route under the finger for a moment: a second tap would
 * go there twice.
 */
export function HashRouter({ children }: { children: ReactNode }) {
  const [history] = useState(() => createHashHistory({ v5Compat: true }));
  const [{ action, location }, setPlace] = useState({ action: history.action, location: history.location });
  useLayoutEffect(() => history.listen(setPlace), [history]);
  return (
    <Router location={location} navigationType={action} navigator={history}>
      {children}
    </Router>
  );
}
