import { useLayoutEffect } from 'react';
import { useLocation } from 'react-router';

/** Shows a page that opens from its top. Who goes back finds the one before where it was left. */
export function useStartAtTop(): void {
  const { pathname, search } = useLocation();
  const address = pathname + search;
  useLayoutEffect(() => {
    if (history.state?.shown === address) return;
    // Where the portal begins anew on a page that a link led to, the router would number it 0, as the portal's first.
    history.replaceState({ idx: 1, ...history.state, shown: address }, '');
    window.scrollTo(0, 0);
  }, [address]);
}
