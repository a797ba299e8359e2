import { useState } from 'react';
import { isDeepEqual } from '../model/isDeepEqual.ts';

/**
 * A mark that stays the same as long as the data say the same. Callers may hand over equal data anew at each
 * drawing: what the participant sorted and opened stays.
 */
export function useSetUp(...data: readonly unknown[]): object {
  const [setUp, setSetUp] = useState({ data, mark: {} });
  const isSame = data.every((part, index) => part === setUp.data[index]);
  if (isSame) return setUp.mark;
  const next = { data, mark: isDeepEqual(data, setUp.data) ? setUp.mark : {} };
  setSetUp(next);
  return next.mark;
}

/** The record as it was before, while each of its members is the same. */
export function useSame<Settings extends object>(settings: Settings): Settings {
  const [kept, keep] = useState(settings);
  const names = Object.keys(settings) as (keyof Settings)[];
  if (names.every((name) => Object.is(settings[name], kept[name]))) return kept;
  keep(settings);
  return settings;
}
