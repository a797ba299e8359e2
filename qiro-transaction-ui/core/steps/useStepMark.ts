import { useEffect } from 'react';
import { line } from '#line';

/** Tells the styles of a page that embeds the wizard which of the last steps shows. */
export function useStepMark(name: 'review-page' | 'finish-page'): void {
  useEffect(() => {
    if (!line.marksLastSteps) return;
    const element = document.getElementById(line.pageElement);
    element?.classList.add(name);
    return () => element?.classList.remove(name);
  }, [name]);
}
