import {
  type RefCallback,
  type RefObject,
  useCallback,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ListViewContext } from './ListWrapper.tsx';

/**
 * The height in px that all rows of a list share: the listed one, or that of the tallest row so far where people
 * have enlarged the text. The second result measures a row for as long as it is drawn.
 */
export function useRowHeight(
  listId: string,
  listedHeight: number,
  boxReference: RefObject<HTMLElement | null>,
): [height: number, measure: RefCallback<Element>] {
  const view = useContext(ListViewContext);
  const [tallest, setTallest] = useState(view.rowHeights[listId] ?? 0);
  const height = Math.max(listedHeight, tallest);

  const drawnHeight = useRef(height);
  useLayoutEffect(() => {
    if (drawnHeight.current === height) return;
    // Keeps the same rows in view.
    if (boxReference.current) boxReference.current.scrollTop *= height / drawnHeight.current;
    drawnHeight.current = height;
    view.setRowHeights({ ...view.rowHeights, [listId]: height });
  }, [boxReference, height, listId, view]);

  // Rows are measured when the page has been laid out anyway.
  const [observer] = useState(
    () =>
      new ResizeObserver((rows) => {
        const heights = rows.map(({ borderBoxSize: [size] }) => Math.ceil(size?.blockSize ?? 0));
        setTallest((before) => Math.max(before, ...heights));
      }),
  );
  const measure = useCallback<RefCallback<Element>>(
    (row) => {
      if (!row) return;
      observer.observe(row);
      return () => observer.unobserve(row);
    },
    [observer],
  );
  return [height, measure];
}
