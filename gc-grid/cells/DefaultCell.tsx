import type { CSSProperties } from 'react';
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
  /** Given by a grid whose own cell is the tab stop: a link in it is none then. */
  showTabIndex?: Readonly<Record<string, unknown>>;
  currencyApplied?: boolean;
  currencyCode?: string;
  locale?: string;
  labels?: GridLabels;
  isConnected?: boolean;
  /** Draws the bare text that a download takes. */
  isDownload?: 'xls' | 'csv';
  index?: number;
  parentIndex?: number;
  qaLocator?: string;
  uniqueGridClass?: string;
  uniqueRowId?: string | number;
}

const ALIGNMENTS = ['right', 'center', 'justify'];

/** Shows one value of a table, in a grid or by itself. */
export function DefaultCell(props: DefaultCellProps) {
  const {
    children: value = '',
    align = '',
    decimals = '',
    className = '',
    checkbox,
    data,
    style,
    handler,
    record = {},
    recordUniqueField = '',
    currencyCode = DEFAULT_CURRENCY,
    locale = DEFAULT_LOCALE,
    labels = DEFAULT_LABELS,
    index = 0,
    parentIndex = 0,
    qaLocator = QA_LOCATOR,
    uniqueGridClass = '',
    uniqueRowId = '',
  } = props;
  const format = { ...props, decimals, currencyCode, locale, labels };
  if (props.isDownload) return <p>{toText(formatCellValue(value, format))}</p>;

  const mark = `${uniqueGridClass}-${parentIndex}-${index}-${className || uniqueRowId}`;
  const alignment = align && `data-cell-align-${ALIGNMENTS.includes(align) ? align : 'left'}`;
  const classNames = [
    'data-cell-container',
    String(decimals ?? '') && 'data-cell-numeric',
    alignment,
    className,
  ];
  const id = `${record.uniqueRowId || `${uniqueGridClass}-${record[recordUniqueField]}-${index}`}-checkbox`;
  return (
    <div
      className={classNames.filter(Boolean).join(' ')}
      style={style}
      {...{ [qaLocator]: mark }}
      {...dataAttributes(data)}
    >
      <div className="gc-grid-formatted-value" {...{ [qaLocator]: `${mark}-formatted-value` }}>
        {checkbox ? (
          <CellCheckbox
            id={id}
            value={value}
            onToggle={(event) => handler?.(event, { record, children: value })}
          />
        ) : (
          <CellValue {...format} value={value} />
        )}
      </div>
    </div>
  );
}

/** The value as a text, or as a link where the column has links. */
function CellValue({
  value,
  link,
  date,
  record = {},
  recordUniqueField = '',
  handler,
  showTabIndex = {},
  isConnected,
  index = 0,
  parentIndex = 0,
  qaLocator = QA_LOCATOR,
  uniqueGridClass = '',
  uniqueRowId = '',
  ...format
}: DefaultCellProps & { value: unknown }) {
  const subject: LinkValue | undefined = isRecord(value) ? value : undefined;
  // Of a link's name only dates are written anew.
  const written = subject
    ? formatCellValue(subject.name, { ...format, date, decimals: '' })
    : formatCellValue(value, { ...format, date });
  if (!link) return toText(written) || '\u00a0';
  if (!subject && !written) return '\u00a0';

  const { href, target, data } = isRecord(link)
    ? link
    : subject
      ? { href: subject.link, target: subject.target, data: subject.data }
      : { href: window.location.hash, target: '_self', data: undefined };
  const mark = `${uniqueGridClass}-${record[recordUniqueField]}-${uniqueRowId}-link${date ? '-date' : ''}`;
  return (
    <GridLink
      href={href}
      target={target}
      data-gridposition={`${parentIndex}-${index}`}
      {...{ [qaLocator]: mark }}
      {...getDataCollectionAttributes(data, href || 'no-href-link')}
      tabIndex={Object.keys(showTabIndex).length > 0 ? -1 : undefined}
      onClick={handler && ((event) => handler(event, { record, children: value }))}
    >
      {isConnected && <GridIcon name="copy" className="gc-grid-copy-icon" qaLocator={qaLocator} />}
      {toText(written) || '\u00a0'}
    </GridLink>
  );
}
