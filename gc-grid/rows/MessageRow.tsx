import { useGrid } from '../grid/GridContext.ts';
import { CELL, ROW } from '../grid/roles.ts';

export interface MessageRowProps {
  message: string;
}

/** What a group says in place of its records. */
export function MessageRow({ message }: MessageRowProps) {
  const { mark } = useGrid();
  return (
    <div {...ROW} className="gc-grid-message-row" {...mark('message-row')}>
      <div {...CELL} className="gc-grid-message-cell">
        {message}
      </div>
    </div>
  );
}
