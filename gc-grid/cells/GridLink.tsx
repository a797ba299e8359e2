import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import type { ComponentProps } from 'react';

/** A link whose address comes from a record. One that may not be followed leads to where the page is. */
export function GridLink({ href, ...rest }: ComponentProps<'a'>) {
  const address = (href && safeAddress(href)) || window.location.hash;
  return <a {...rest} href={address} rel="noopener" />;
}
