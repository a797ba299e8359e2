import { isValidElement } from 'react';
import { isRecord } from '../model/record.ts';

const canBeDrawn = (value: unknown) => !isRecord(value) || isValidElement(value);
const isFunction = (value: unknown) => typeof value === 'function';

/** What properties have to be where anything else would make the grid fail. */
const FITS: Readonly<Partial<Record<string, (value: unknown) => boolean>>> = {
  defaultOpenedIds: Array.isArray,
  labels: isRecord,
  recordKeys: isRecord,
  sorting: (value) => Array.isArray(value) || isRecord(value),
  preloader: canBeDrawn,
  actionsPreloader: canBeDrawn,
  onDownload: isFunction,
  onExpandChanged: isFunction,
  onScroll: isFunction,
};

/** The properties of a caller without types: null, and what fails its check, counts as not given. */
export const readProps = <Props extends object>(props: Props): Props =>
  Object.fromEntries(
    Object.entries(props).filter(
      ([name, value]) => value !== undefined && value !== null && (FITS[name]?.(value) ?? true),
    ),
  ) as Props;
