/*
 * Draws a bar with toggles for all groups and the number of rows. It keeps no state: the caller
 * says whether all groups are open or closed, and a press goes back through the callbacks.
 */
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from './GridContext.ts';
import { pressable } from './roles.ts';

export interface GroupToggleBarProps {
  areAllOpen: boolean;
  areAllClosed: boolean;
  onExpandAll: () => void;
  onCollapseAll: () => void;
  totalRows: number;
  /** Shows only how many rows there are. */
  totalsOnly: boolean;
}

/** Opens and closes all groups, and tells how many rows there are. */
export function GroupToggleBar({
  areAllOpen,
  areAllClosed,
  onExpandAll,
  onCollapseAll,
  totalRows,
  totalsOnly,
}: GroupToggleBarProps) {
  const { mark, labels, headerRowColumns } = useGrid();
  // A toggle that would change nothing is disabled: with 2 of 3 groups open both work, with all 3
  // open just collapse-all does.
  const toggles = [
    { name: 'expand-all', label: labels.expandAll, isDisabled: areAllOpen, press: onExpandAll },
    { name: 'collapse-all', label: labels.collapseAll, isDisabled: areAllClosed, press: onCollapseAll },
  ];
  // A disabled toggle gets no role, tabIndex or handlers, so neither Tab nor a press reaches it.
  return (
    <div className="gc-grid-toggle-wrapper" {...mark('grp-expand-toggle')}>
      {!totalsOnly &&
        toggles.map(({ name, label, isDisabled, press }) => (
          <div key={name} className="gc-grid-toggle" {...mark(`grp-${name}`)}>
            <span
              className={getCellClassNames('toggle-item', [], { disabled: isDisabled })}
              {...mark(`btn-${name}`)}
              {...(!isDisabled && {
                role: 'link',
                ...pressable(press),
              })}
            >
              {label}
            </span>
          </div>
        ))}
      {!headerRowColumns && (
        <div className="gc-grid-toggle gc-grid-total-rows" {...mark('val-total-row')}>
          {labels.totalRows}: {totalRows}
        </div>
      )}
    </div>
  );
}
