import { type RefObject, useContext, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { ListViewContext } from './ListWrapper.tsx';

interface Keeping {
  /** A panel covers the list. */
  isCovered: boolean;
  /** Whether the list goes back to its offset when it shows again. */
  isRestored: boolean;
}

/** Has the `ListWrapper` remember how far a list was scrolled when it was covered or left the page. */
export function useKeptOffset(
  boxReference: RefObject<HTMLElement | null>,
  listId: string,
  { isCovered, isRestored }: Keeping,
): void {
  const view = useContext(ListViewContext);
  const isUsed = useRef(false);

  const restoreOffset = useEffectEvent((box: HTMLElement) => {
    const offset = view.scrollPos[listId] ?? 0;
    // A new box stands at its top already: setting that would lay out the page for nothing.
    if (isRestored && (offset > 0 || isUsed.current)) box.scrollTop = offset;
    isUsed.current = true;
  });
  useLayoutEffect(() => {
    const box = boxReference.current;
    if (isCovered || !box) return;
    restoreOffset(box);
    return () => view.setScrollPos({ ...view.scrollPos, [listId]: box.scrollTop });
  }, [boxReference, isCovered, listId, view]);
}
