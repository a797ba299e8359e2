import { useState } from 'react';
import { usePreviewMode } from '../engine/previewMode.ts';

/**
 * Which sections are open: one at a time, at first the first one, beside those with an error, which open by themselves.
 * In a preview, all are.
 */
export function useOpenSections(sections: readonly { name: string; isError: boolean }[]) {
  const isPreviewMode = usePreviewMode();
  const [open, setOpen] = useState(() => sections.slice(0, 1).map(({ name }) => name));
  const closed = sections.filter(({ name, isError }) => isError && !open.includes(name));
  // Remembered as open: once its error is mended, the section must not close under the participant's fingers.
  if (closed.length > 0) setOpen([...open, ...closed.map(({ name }) => name)]);

  return {
    isOpen: (name: string) => isPreviewMode || open.includes(name),
    toggle(name: string) {
      const others = sections.some(({ isError }) => isError) ? open : [];
      setOpen(open.includes(name) ? open.filter((other) => other !== name) : [...others, name]);
    },
  };
}
