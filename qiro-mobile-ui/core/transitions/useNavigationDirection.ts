import { useState } from 'react';
import { useLocation } from 'react-router';

const depthOf = (path: string) => path.split('/').length;

/** Which way the pages of a tab slide: "push" to a deeper address, "pop" back to a shallower one. */
export function useNavigationDirection(): 'push' | 'pop' | null {
  const { pathname } = useLocation();
  const [visited, setVisited] = useState({ path: pathname, depthBefore: depthOf(pathname) });
  if (visited.path !== pathname) setVisited({ path: pathname, depthBefore: depthOf(visited.path) });

  const change = depthOf(pathname) - visited.depthBefore;
  if (change === 0) return null;
  return change > 0 ? 'push' : 'pop';
}
