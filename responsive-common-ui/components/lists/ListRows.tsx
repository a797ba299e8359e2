import {
  type CSSProperties,
  cloneElement,
  memo,
  type ReactElement,
  type RefCallback,
  type RefObject,
  useCallback,
  useSyncExternalStore,
} from 'react';
import styles from './ListRows.module.css';
import { useRowHeight } from './useRowHeight.ts';

/** What every row gets beside its record. */
interface RowTemplate {
  decorator: ReactElement;
  handleRecordSelect?: (...given: never[]) => unknown;
}

interface ListRowsProps extends RowTemplate {
  data: readonly object[];
  height: number | string;
  style?: CSSProperties;
}

/** All records of a list, one below the other. */
export function ListRows({ data, style, ...template }: ListRowsProps) {
  return (
    <ul className={styles.rows} data-testid="list-collection" style={style}>
      {data.map((record, index) => (
        <Row key={index} record={record} index={index} isLastElem={index === data.length - 1} {...template} />
      ))}
    </ul>
  );
}

interface ListRowsInViewProps extends ListRowsProps {
  listId: string;
  /** In px, as long as the text is not enlarged. */
  height: number;
  boxReference: RefObject<HTMLElement | null>;
  rowsPerView: number;
  overscan: number;
}

/** The records of a list that are in view, each at its place in the height that all of them take. */
export function ListRowsInView({
  listId,
  data,
  height: listedHeight,
  style,
  boxReference,
  rowsPerView,
  overscan,
  ...template
}: ListRowsInViewProps) {
  const [height, measure] = useRowHeight(listId, listedHeight, boxReference);
  const first = Math.max(0, useFirstRowInView(boxReference, height) - overscan);
  const rowCount = rowsPerView === 0 ? 0 : rowsPerView + 2 * overscan;
  const rows = data.slice(first, first + rowCount);
  return (
    <ul
      className={styles.rows}
      data-testid="list-collection"
      style={{ ...style, height: data.length * height }}
    >
      {rows.map((record, position) => {
        const index = first + position;
        return (
          <Row
            key={index}
            record={record}
            index={index}
            isLastElem={index === data.length - 1}
            height={height}
            top={index * height}
            measure={measure}
            {...template}
          />
        );
      })}
    </ul>
  );
}

/** Redraws only when another row becomes the first in view, and then before the next paint. */
function useFirstRowInView(boxReference: RefObject<HTMLElement | null>, height: number): number {
  const listen = useCallback(
    (onScroll: () => void) => {
      const box = boxReference.current;
      box?.addEventListener('scroll', onScroll, { passive: true });
      return () => box?.removeEventListener('scroll', onScroll);
    },
    [boxReference],
  );
  return useSyncExternalStore(listen, () => Math.floor((boxReference.current?.scrollTop ?? 0) / height));
}

interface RowProps extends RowTemplate {
  record: object;
  index: number;
  isLastElem: boolean;
  height: number | string;
  top?: number;
  measure?: RefCallback<Element>;
}

/** Memoised, so that scrolling draws only the rows that come into view. */
const Row = memo(function Row({ record, decorator, height, top, measure, ...given }: RowProps) {
  return (
    <li
      ref={measure}
      className={styles.row}
      data-testid={`list-item-${given.index}`}
      data-placed={top !== undefined || undefined}
      style={{ minHeight: height, top }}
    >
      {cloneElement(decorator, { ...record, ...given })}
    </li>
  );
});
