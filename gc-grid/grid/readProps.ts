import { isRecord } from '../model/record.ts';

const isFunction = (value: unknown) => typeof value === 'function';

/** In what form the grid can use a property. Of the others any will do. */
const FITS: Readonly<Partial<Record<string, (value: unknown) => boolean>>> = {
  defaultOpenedIds: Array.isArray,
  labels: isRecord,
  recordKeys: isRecord,
  sorting: (value) => Array.isArray(value) || isRecord(value),
  onDownload: isFunction,
  onExpandChanged: isFunction,
  onScroll: isFunction,
};

/** The properties of a caller without types. What is missing, or of no use, counts as not given. */
export const readProps = <Props extends object>(props: Props): Props =>
  Object.fromEntries(
    Object.entries(props).filter(
      ([name, value]) => value !== undefined && value !== null && (FITS[name]?.(value) ?? true),
    ),
  ) as Props;
