import { useLocation } from 'react-router';

/** The tab and the listing that the address names. */
export function useHoldingsPath(): { tab: string; listingId: string } {
  const [, , tab = '', listingId = ''] = useLocation().pathname.split('/');
  return { tab, listingId };
}
