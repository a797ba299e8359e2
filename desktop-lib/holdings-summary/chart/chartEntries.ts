/*
 * Turns holding rows into the data for two donuts and one legend. Entries are first collected per
 * side, then merged and sorted by link key to build the legend, and finally each side looks up its
 * colours there, so a holding has the same colour in both rings.
 */
import type { LibraryTexts } from '../../text/LibraryI18n.tsx';
import { sortByField } from '../homepage/records.ts';
import type { HeldHoldingRow } from '../shapeHoldings.ts';
import { colorPalette } from './colorPalette.ts';
import type { ChartEntry } from './donutFigures.ts';
import type { LegendItem } from './Legend.tsx';

interface Donut {
  data: ChartEntry[];
  colorPalette: string[];
  isMasked: boolean;
}

/** The two donuts and their legend. Holdings that lead to the same place share a colour and a legend entry. */
export function chartEntries(
  rows: readonly HeldHoldingRow[],
  t: LibraryTexts,
): { available: Donut; unavailable: Donut; legend: LegendItem[] } {
  // Undefined and 0 are dropped, while a negative number or a mask stays.
  const entriesOf = (field: 'availableValue' | 'unavailableValue') =>
    rows.flatMap(({ type: { name, link }, [field]: value }) =>
      value ? { type: t(name), value, link: t(link), linkKey: link } : [],
    );
  const available = entriesOf('availableValue');
  const unavailable = entriesOf('unavailableValue');

  // Sorting puts equal links side by side, which the comparison with the previous entry relies on.
  // Links a, a, b give two legend items with keys 0 and 1, and an eleventh item would take the
  // first of the ten colours again.
  const ordered = [...available, ...unavailable].toSorted(sortByField('linkKey'));
  const legend = ordered
    .filter(({ linkKey }, index) => linkKey !== ordered[index - 1]?.linkKey)
    .map((entry, key) => ({ ...entry, key, color: colorPalette[key % colorPalette.length] ?? '' }));

  const donutOf = (entries: typeof available): Donut => ({
    data: entries.map(({ type, value, link }) => ({ type, value, link })),
    colorPalette: entries.map((entry) => legend.find((item) => item.linkKey === entry.linkKey)?.color ?? ''),
    isMasked: entries.some(({ value }) => typeof value !== 'number'),
  });
  return {
    available: donutOf(available),
    unavailable: donutOf(unavailable),
    legend: legend.map(({ type, link, color, key }) => ({ type, link, color, key })),
  };
}
