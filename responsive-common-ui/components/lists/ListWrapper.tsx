import { createContext, type ReactNode, useState } from 'react';

interface ListView {
  /** The offset in px to which each list was scrolled, by the list's id. */
  scrollPos: Record<string, number>;
  setScrollPos: (scrollPos: Record<string, number>) => void;
  /** The height in px that the rows of each list need. */
  rowHeights: Record<string, number>;
  setRowHeights: (rowHeights: Record<string, number>) => void;
}

/** Outside any `ListWrapper` nothing is remembered. */
export const ListViewContext = createContext<ListView>({
  scrollPos: {},
  setScrollPos: () => {},
  rowHeights: {},
  setRowHeights: () => {},
});
ListViewContext.displayName = 'ListViewContext';

export interface ListWrapperProps {
  children?: ReactNode;
}

/** Remembers how far the lists inside it were scrolled while their rows are not drawn. */
export function ListWrapper({ children }: ListWrapperProps) {
  const [view] = useState(createListView);
  return <ListViewContext value={view}>{children}</ListViewContext>;
}

/** The record is written in place, so that saving an offset draws nothing anew. */
function createListView(): ListView {
  const view: ListView = {
    scrollPos: {},
    setScrollPos: (scrollPos) => {
      view.scrollPos = scrollPos;
    },
    rowHeights: {},
    setRowHeights: (rowHeights) => {
      view.rowHeights = rowHeights;
    },
  };
  return view;
}
