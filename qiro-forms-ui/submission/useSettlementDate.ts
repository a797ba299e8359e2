import { writeStorage } from '@zek/responsive-common-ui/host';
import { useEffect } from 'react';
import { SETTLEMENT_DATE } from './settlementDate.ts';

/**
 * Leaves the day on which shares change hands, as in "2024-03-05", where a share transfer reads it, for as long as
 * the component is shown. Without a day, what another part of the page has left there stays.
 */
export function useSettlementDate(day: string | null | undefined): void {
  useEffect(() => {
    if (!day) return;
    writeStorage(SETTLEMENT_DATE, day);
    // Storage outlives the page: the phone app closes it without a word, and the next form would send that day.
    const forget = () => writeStorage(SETTLEMENT_DATE, null);
    window.addEventListener('pagehide', forget);
    return () => {
      window.removeEventListener('pagehide', forget);
      forget();
    };
  }, [day]);
}
