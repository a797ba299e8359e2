import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import type { ComponentProps, MouseEvent } from 'react';

/**
 * A link whose address comes from a record. Without an address it leaves the page where it is. One that could run
 * a script becomes plain text, or only calls `onClick` where there is one.
 */
export function GridLink({ href, target, onClick, ...rest }: ComponentProps<'a'>) {
  const address = href && safeAddress(href);
  if (href && !address && !onClick) return rest.children;

  const here = window.location.hash;
  const handleClick = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event);
    // An empty address would load the page anew.
    if (!address && !here) event.preventDefault();
  };
  return <a {...rest} href={address || here} target={target} rel="noopener" onClick={handleClick} />;
}
