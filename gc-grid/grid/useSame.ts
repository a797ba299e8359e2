import { useState } from 'react';

/** The same object as at the last drawing while its members are the same, so that no row is drawn anew for it. */
export function useSame<Settings extends object>(settings: Settings): Settings {
  const [kept, keep] = useState(settings);
  const names = Object.keys(settings) as (keyof Settings)[];
  if (names.every((name) => Object.is(settings[name], kept[name]))) return kept;
  keep(settings);
  return settings;
}
