/** The switches of the page. The first option of each is what a plain address means. */
export const SWITCHES = {
  participant: ['everything', 'almostNothing', 'extreme', 'restricted'],
  currency: ['USD', 'EUR', 'CHF', 'JPY'],
  amounts: ['shown', 'hidden'],
} as const;

type Switches = typeof SWITCHES;
export type DesktopSituation = { [Name in keyof Switches]: Switches[Name][number] };

/** Reads a situation from the page's own address, "?participant=extreme&currency=EUR". */
export function readSituation(search: string): DesktopSituation {
  const query = new URLSearchParams(search);
  const chosen = Object.entries(SWITCHES).map(([name, options]) => [
    name,
    options.find((option) => option === query.get(name)) ?? options[0],
  ]);
  return Object.fromEntries(chosen) as DesktopSituation;
}
