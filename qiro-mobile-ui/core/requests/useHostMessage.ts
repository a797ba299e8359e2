import { type HostEvent, isHostEvent, listenToHost } from '@zek/responsive-common-ui/host';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `react` once for each event of this kind that the phone app posts while the screen is shown.
 * "refetchData" says that a modal has closed which may have changed what the screen shows.
 */
export function useHostMessage(action: string, react: (event: HostEvent) => void): void {
  const handleEvent = useEffectEvent(react);
  useEffect(
    () =>
      listenToHost((data) => {
        if (isHostEvent(data) && data.action === action) handleEvent(data);
      }),
    [action],
  );
}
