import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { UNSAFE_createHashHistory as createHashHistory, Router } from 'react-router';

/**
 * Keeps the route in the page's address, after "#". The library's router of this name brings its links, forms and
 * server rendering into the page, and leaves the old route under the finger for a moment: a second tap would
 * go there twice.
 */
export function HashRouter({ children }: { children: ReactNode }) {
  const [history] = useState(() => createHashHistory({ v5Compat: true }));
  const [{ action, location }, setPlace] = useState({ action: history.action, location: history.location });
  const isShown = useRef(true);
  const [navigator] = useState(() => ({
    createHref: history.createHref,
    go: history.go,
    // What an app has begun can end after it was taken down. The address then belongs to another one.
    push: (...to: Parameters<typeof history.push>) => isShown.current && history.push(...to),
    replace: (...to: Parameters<typeof history.replace>) => isShown.current && history.replace(...to),
  }));
  useLayoutEffect(() => {
    isShown.current = true;
    const stop = history.listen(setPlace);
    return () => {
      isShown.current = false;
      stop();
    };
  }, [history]);
  return (
    <Router location={location} navigationType={action} navigator={navigator}>
      {children}
    </Router>
  );
}
