import { type SyntheticEvent, useReducer } from 'react';
import { toText } from '../model/cellText.ts';
import { isRecord } from '../model/record.ts';

export interface CellCheckboxProps {
  id: string;
  /** A record of `show`, `checked`, `disabled` and `label`. */
  value: unknown;
  onToggle?: (event: SyntheticEvent) => void;
}

/** A check box whose state is the caller's. */
export function CellCheckbox({ id, value, onToggle }: CellCheckboxProps) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { show, checked, disabled, label } = isRecord(value) ? value : {};

  const toggle = (event: SyntheticEvent) => {
    onToggle?.(event);
    // The caller may have changed the value itself.
    setTimeout(redraw);
  };
  return (
    <div className="gc-grid-checkbox-wrapper">
      {Boolean(show) && (
        <input
          type="checkbox"
          id={id}
          className="gc-grid-checkbox"
          checked={Boolean(checked)}
          disabled={Boolean(disabled)}
          onChange={toggle}
          onKeyDown={(event) => event.key === 'Enter' && toggle(event)}
        />
      )}
      <label htmlFor={id}>{toText(label)}</label>
    </div>
  );
}
