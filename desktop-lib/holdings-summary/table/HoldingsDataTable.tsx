/*
 * Shows holdings as grids of amounts, with tabs when both lists have rows and a single grid
 * otherwise. The names of the holdings are translated in `held` and `other`, while column texts
 * remain text keys until HoldingsGrid translates them on render. No amount is multiplied here: the
 * rate goes to the grid, and HoldingsAmountCell multiplies by the one it receives.
 */
import GcGrid, { DefaultCell, type GcGridColumn, type GcGridRecord } from '@zek/gc-grid/beta';
import type { LibraryTexts } from '../../text/LibraryI18n.tsx';
import { TabBar, type TabEntry } from '../controls/TabBar.tsx';
import { textKeys } from '../homepage/textKeys.ts';
import type { HeldHoldingRow, OtherHoldingRow } from '../shapeHoldings.ts';
import { HoldingsAmountCell } from './HoldingsAmountCell.tsx';
import { HoldingsTotalCell } from './HoldingsTotalCell.tsx';
import './HoldingsDataTable.css';

export interface HoldingsDataTableProps {
  awardHoldings: readonly HeldHoldingRow[];
  otherHoldings: readonly OtherHoldingRow[];
  hidden: boolean;
  multiplier: number;
  locale: string;
  code: string;
  t: LibraryTexts;
}

const text = <DefaultCell />;
const amount = { renderer: <HoldingsAmountCell />, currencyApplied: true };
/**
 * Keeps the renderer and the flag of `amount` for the rows, and adds the cell that sums the
 * column.
 */
const total = { ...amount, total: true, totalHeaderRenderer: <HoldingsTotalCell /> };

const kolAwardsColumns: readonly GcGridColumn[] = [
  { key: 'type', name: '', width: '256', renderer: text },
  {
    key: 'availableValue',
    name: textKeys.HOMEPAGE_AVAILABLE,
    description: textKeys.HOMEPAGE_AVAILABLE_TOOLTIP,
    width: '155',
    ...amount,
  },
  {
    key: 'unavailableValue',
    name: textKeys.HOMEPAGE_UNAVAILABLE,
    description: textKeys.HOMEPAGE_UNAVAILABLE_TOOLTIP,
    width: '145',
    ...amount,
  },
  {
    key: 'totalValue',
    name: textKeys.HOMEPAGE_TOTAL_VALUE,
    description: textKeys.HOMEPAGE_TOTAL_VALUE_TOOLTIP,
    width: '150',
    ...total,
  },
];

/**
 * `fitWindow` finds the column of names by the key `type`, which is also the field that the
 * records overwrite with the translated name.
 */
const otherAwardsColumns: readonly GcGridColumn[] = [
  { key: 'type', name: textKeys.HOMEPAGE_ASSET, width: '478', renderer: text },
  { key: 'totalValue', name: textKeys.HOMEPAGE_TOTAL_VALUE, width: '150', ...total },
];

/** The width of the tables, where the window has it. */
const WIDTH = 794;

/** In a narrow window the names take what the amounts leave, which would stand out of sight beside them. */
const fitWindow = (columns: readonly GcGridColumn[]) =>
  window.innerWidth < WIDTH
    ? columns.map((column) => (column.key === 'type' ? { ...column, width: undefined } : column))
    : columns;

/** Makes a function that copies a record with some of its fields translated. Fields that it lacks stay missing. */
export const columnSettingTranslator =
  <Name extends string>(translateText: (value: string) => string, fields: readonly Name[]) =>
  <Item extends Readonly<{ [Key in Name]?: string }>>(record: Item): Item => {
    // A missing field gives an empty list, which flatMap drops, so no key with the value undefined
    // arises. A column with just a `name` yields one pair and gains no `description`.
    const translated = fields.flatMap((field) => {
      const value = record[field];
      return value === undefined ? [] : [[field, translateText(value)]];
    });
    // The translated fields come last and so replace the originals. The record itself is left as
    // it was, because the column constants serve again at the next render and must still hold text
    // keys.
    return { ...record, ...Object.fromEntries(translated) };
  };

/** The name of a holding. Its first word may be a text key; that of the company is not shown. */
function translatedSourceName(source: string, t: LibraryTexts): string {
  const [first = '', ...rest] = source.split(' ');
  // The company key followed by "Stock Plan" gives "Stock Plan". Another first word goes through
  // `t`, and the words after it stay as they are. The company key alone gives an empty name.
  return first === textKeys.COMPANY_LABEL ? rest.join(' ') : [t(first), ...rest].join(' ');
}

/** The holdings in grids with totals: those at KOL, and those that are held elsewhere. */
export function HoldingsDataTable(props: HoldingsDataTableProps) {
  const { awardHoldings, otherHoldings, hidden, t } = props;
  // `type` is an object in these rows, so the translated name has to come after the spread to
  // replace it with plain text.
  const held = (height: number): TabEntry => ({
    label: t(textKeys.HOMEPAGE_AWARD_BASED_ASSETS),
    content: (
      <HoldingsGrid
        {...props}
        gridClass="kol-held-assets"
        columns={kolAwardsColumns}
        records={awardHoldings.map((row) => ({ ...row, type: translatedSourceName(row.type.name, t) }))}
        height={height}
      />
    ),
    dataUnique: 'MyHoldingSummary/ToggleView/TabularViewSelected/KOLHeldAssets/',
  });
  const other = (height: number): TabEntry => ({
    label: t(textKeys.HOMEPAGE_OTHER_ASSETS),
    content: (
      <>
        <HoldingsGrid
          {...props}
          gridClass="other-assets"
          columns={fitWindow(otherAwardsColumns)}
          records={otherHoldings.map((row) => ({ ...row, type: translatedSourceName(row.type, t) }))}
          height={height}
        />
        <p className="homepage-data-table-note">{t(textKeys.HOMEPAGE_EXTERNAL_ASSETS_MESSAGE)}</p>
      </>
    ),
    dataUnique: 'MyHoldingSummary/ToggleView/TabularViewSelected/OtherAssets/',
  });

  const hasHeld = awardHoldings.length > 0;
  const hasOther = otherHoldings.length > 0;
  // With tabs the grids get less height, 121 and 119 instead of 161. When both lists are empty,
  // the grid of held assets is shown without records. `hidden` changes just the class, so the
  // grids stay mounted.
  return (
    <div className={hidden ? 'homepage-data-table--hidden' : 'homepage-data-table'}>
      {hasHeld && hasOther ? (
        <TabBar tabs={[held(121), other(119)]} />
      ) : (
        (hasOther ? other(161) : held(161)).content
      )}
    </div>
  );
}

interface HoldingsGridProps extends HoldingsDataTableProps {
  gridClass: string;
  columns: readonly GcGridColumn[];
  records: readonly GcGridRecord[];
  height: number;
}

function HoldingsGrid({
  gridClass,
  columns,
  records,
  height,
  multiplier,
  locale,
  code,
  t,
}: HoldingsGridProps) {
  return (
    <GcGrid
      columns={columns.map(columnSettingTranslator(t, ['name', 'description']))}
      records={records}
      labels={{ total: t(textKeys.HOMEPAGE_TOTAL) }}
      maxContentHeight={height}
      recordUniqueField="id"
      currencyCode={code}
      exchangeRate={multiplier}
      locale={locale}
      uniqueGridClass={gridClass}
      showTotal
    />
  );
}
