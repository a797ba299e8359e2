import { useState } from 'react';
import { isDeepEqual } from '../model/isDeepEqual.ts';

/**
 * An object that is replaced only when the content of the data changes. Callers may build equal lists at each
 * drawing: if those counted as new, each drawing would undo what the participant sorted and opened.
 */
export function useSetUp(...data: readonly unknown[]): object {
  const [setUp, setSetUp] = useState({ data, mark: {} });
  const isSame = data.every((part, index) => part === setUp.data[index]);
  if (isSame) return setUp.mark;
  const next = { data, mark: isDeepEqual(data, setUp.data) ? setUp.mark : {} };
  setSetUp(next);
  return next.mark;
}

/** The same object as at the last drawing while its members are the same, so that no row is drawn anew for it. */
export function useSame<Settings extends object>(settings: Settings): Settings {
  const [kept, keep] = useState(settings);
  const names = Object.keys(settings) as (keyof Settings)[];
  if (names.every((name) => Object.is(settings[name], kept[name]))) return kept;
  keep(settings);
  return settings;
}
