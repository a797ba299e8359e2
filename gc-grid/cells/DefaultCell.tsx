import { classes } from '@zek/responsive-common-ui/classes';
import type { CSSProperties, SyntheticEvent } from 'react';
import {
  DEFAULT_CURRENCY,
  DEFAULT_LABELS,
  DEFAULT_LOCALE,
  type GridLabels,
  QA_LOCATOR,
} from '../constants.ts';
import { GridIcon } from '../grid/GridIcon.tsx';
import { formatCellValue, toText } from '../model/cellText.ts';
import {
  type CellHandler,
  type CellOptions,
  type GcGridRecord,
  isRecord,
  type LinkValue,
} from '../model/record.ts';
import { CellCheckbox } from './CellCheckbox.tsx';
import { GridLink } from './GridLink.tsx';
import { dataAttributes, getDataCollectionAttributes } from './trackingAttributes.ts';

export interface DefaultCellProps extends Omit<CellOptions, 'ellipsis' | 'indent'> {
  /** The value: a text or number, a link's record, a date or a check box's record. */
  children?: unknown;
  handler?: CellHandler;
  record?: GcGridRecord;
  recordUniqueField?: string;
  style?: CSSProperties;
  /** Not empty where the cell around it is a tab stop. A link inside is then left out of the tab order. */
  showTabIndex?: Readonly<Record<string, unknown>>;
  currencyApplied?: boolean;
  currencyCode?: string;
  locale?: string;
  labels?: GridLabels;
  isConnected?: boolean;
  /** Draws the text alone, for a download. */
  isDownload?: 'xls' | 'csv';
  index?: number;
  parentIndex?: number;
  qaLocator?: string;
  uniqueGridClass?: string;
  uniqueRowId?: string | number;
}

const ALIGNMENTS = ['right', 'center', 'justify'];
/** Keeps an empty cell as high as the others. */
const BLANK = '\u00a0';

/** Shows one value of a table, in a grid or by itself. */
export function DefaultCell({
  children: value = '',
  align = '',
  decimals = '',
  className = '',
  date,
  link,
  checkbox,
  data,
  style,
  showTabIndex = {},
  handler,
  record = {},
  recordUniqueField = '',
  currencyApplied,
  currencyCode = DEFAULT_CURRENCY,
  locale = DEFAULT_LOCALE,
  labels = DEFAULT_LABELS,
  isConnected,
  isDownload,
  index = 0,
  parentIndex = 0,
  qaLocator = QA_LOCATOR,
  uniqueGridClass = '',
  uniqueRowId = '',
}: DefaultCellProps) {
  const format = { decimals, date, currencyApplied, currencyCode, locale, labels };
  if (isDownload) return <p>{toText(formatCellValue(value, format))}</p>;

  const mark = `${uniqueGridClass}-${parentIndex}-${index}-${className || uniqueRowId}`;
  const handle = handler && ((event: SyntheticEvent) => handler(event, { record, children: value }));

  const drawContent = () => {
    if (checkbox) {
      const rowId = record.uniqueRowId || `${uniqueGridClass}-${record[recordUniqueField]}-${index}`;
      return <CellCheckbox id={`${rowId}-checkbox`} value={value} onToggle={handle} />;
    }
    const subject: LinkValue | undefined = isRecord(value) ? value : undefined;
    // The name of a link is shown as it is, unless it is a date.
    const written = subject
      ? formatCellValue(subject.name, { ...format, decimals: '' })
      : formatCellValue(value, format);
    const text = toText(written) || BLANK;
    if (!link) return text;
    if (!subject && !written) return BLANK;

    const { href, target, data } = addressOf(link, subject);
    return (
      <GridLink
        href={href}
        target={target}
        data-gridposition={`${parentIndex}-${index}`}
        {...{
          [qaLocator]: `${uniqueGridClass}-${record[recordUniqueField]}-${uniqueRowId}-link${date ? '-date' : ''}`,
        }}
        {...getDataCollectionAttributes(data, href || 'no-href-link')}
        tabIndex={Object.keys(showTabIndex).length > 0 ? -1 : undefined}
        onClick={handle}
      >
        {isConnected && <GridIcon name="copy" className="gc-grid-copy-icon" qaLocator={qaLocator} />}
        {text}
      </GridLink>
    );
  };

  const alignment = align && `data-cell-align-${ALIGNMENTS.includes(align) ? align : 'left'}`;
  const numeric = String(decimals ?? '') && 'data-cell-numeric';
  return (
    <div
      className={classes('data-cell-container', numeric, alignment, className)}
      style={style}
      {...{ [qaLocator]: mark }}
      {...dataAttributes(data)}
    >
      <div className="gc-grid-formatted-value" {...{ [qaLocator]: `${mark}-formatted-value` }}>
        {drawContent()}
      </div>
    </div>
  );
}

/** Where a cell's link leads: to the column's own address, to the value's, or nowhere. */
function addressOf(link: DefaultCellProps['link'], subject: LinkValue | undefined) {
  if (isRecord(link)) return link;
  if (subject) return { href: subject.link, target: subject.target, data: subject.data };
  return { href: window.location.hash, target: '_self', data: undefined };
}
