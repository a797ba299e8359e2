import type { ReactNode } from 'react';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';

export interface CellFlyoutProps {
  /** The cell's whole value, where it does not fit into the cell. */
  children?: ReactNode;
  index: number;
  parentIndex: number;
  isConnected: boolean;
  isLastCell: boolean;
  /** The class that the marks of its row begin with. */
  uniqueGridClass: string;
}

/** The whole value of a cut cell, shown while the cell is pointed at or has the focus. */
export function CellFlyout({
  children,
  index,
  parentIndex,
  isConnected,
  isLastCell,
  uniqueGridClass,
}: CellFlyoutProps) {
  const { labels, qaLocator } = useGrid();
  const part = (name: string) => ({
    [qaLocator]: `${uniqueGridClass}-${parentIndex}-${index}-flyout-${name}`,
  });
  return (
    <div
      className={getCellClassNames('flyout-wrapper', [], { connected: isConnected, 'last-cell': isLastCell })}
      {...part('wrapper')}
    >
      {!isConnected && <div className="gc-grid-flyout-arrow-up" {...part('arrow-up')} />}
      <div className="gc-grid-flyout-container" {...part('container')}>
        <div className="gc-grid-flyout-text" {...part('text')}>
          {isConnected ? <div className="data-cell-container">{labels.connectedGrants}</div> : children}
        </div>
      </div>
    </div>
  );
}
