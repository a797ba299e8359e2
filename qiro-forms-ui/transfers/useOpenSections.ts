import { useState } from 'react';

/**
 * Which sections are open: one at a time, beside those with an error, which open by themselves. In a preview, all
 * are.
 */
export function useOpenSections(
  sections: readonly { name: string; isError: boolean }[],
  first: string,
  isPreview: boolean,
) {
  const [open, setOpen] = useState<readonly string[]>([first]);
  const closed = sections.filter(({ name, isError }) => isError && !open.includes(name));
  // Remembered as open: once its error is mended, the section must not close under the participant's fingers.
  if (closed.length > 0) setOpen([...open, ...closed.map(({ name }) => name)]);

  return {
    isOpen: (name: string) => isPreview || open.includes(name),
    toggle(name: string) {
      const others = sections.some(({ isError }) => isError) ? open : [];
      setOpen(open.includes(name) ? open.filter((other) => other !== name) : [...others, name]);
    },
  };
}
