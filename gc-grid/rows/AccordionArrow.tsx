import { useGrid } from '../grid/GridContext.ts';
import { opener } from '../grid/roles.ts';

export interface AccordionArrowProps {
  open: boolean;
  onToggleExpand: () => void;
  /** What the group is called. */
  label: string;
  /** The start of the marks for tests. */
  place: string;
}

/** Opens and closes a group. */
export function AccordionArrow({ open, onToggleExpand, label, place }: AccordionArrowProps) {
  const { mark } = useGrid();
  return (
    <div
      {...opener(label, open, onToggleExpand)}
      className="accordion-arrow-wrapper"
      {...mark(`${place}-accordion-arrow-wrapper`)}
    >
      <div
        className={open ? 'accordion-arrow' : 'accordion-arrow right'}
        {...mark(`${place}-accordion-arrow`)}
      />
    </div>
  );
}
