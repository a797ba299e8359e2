/*
 * Keeps a list of the positions of open sections and draws an `AccordionSection` for each child
 * that has a body. A tap on a header goes to `toggle`, which changes the list, and the next render
 * hands each section its new `isOpened`.
 */
import { Children, type HTMLAttributes, isValidElement, useState } from 'react';
import { AccordionSection, type AccordionSectionProps } from './AccordionSection.tsx';

export interface AccordionProps extends HTMLAttributes<HTMLDivElement> {
  allowMultipleOpen?: boolean;
  defaultOpenedFirstSection?: boolean;
  isStickyHeader?: boolean;
  variant?: AccordionSectionProps['variant'];
}

/** Holds which of its sections are open. Each child describes one section, and is not drawn itself. */
export function Accordion({
  children,
  allowMultipleOpen = false,
  defaultOpenedFirstSection = false,
  isStickyHeader,
  variant,
  ...rest
}: AccordionProps) {
  // Position 0 is the first child; the prop counts only at the first render.
  const [openSections, setOpenSections] = useState(defaultOpenedFirstSection ? [0] : []);

  // With [0] open, a tap on section 2 gives [0, 2] if several may be open, otherwise [2].
  const toggle = (section: number) => {
    if (openSections.includes(section)) setOpenSections(openSections.filter((open) => open !== section));
    else setOpenSections(allowMultipleOpen ? [...openSections, section] : [section]);
  };

  return (
    <div {...rest}>
      {Children.toArray(children).map((entry, index) => {
        // Skipped children still take up a position, so the index stays that of the child list.
        if (!isValidElement<AccordionSectionProps>(entry) || !entry.props.children) return null;
        const { isChanged, title, label, isError, style, children: body } = entry.props;
        return (
          <AccordionSection
            key={entry.key}
            {...{ isChanged, title, label, isError, style, isStickyHeader, variant }}
            isOpened={openSections.includes(index)}
            onHeaderClick={() => toggle(index)}
          >
            {body}
          </AccordionSection>
        );
      })}
    </div>
  );
}
