/*
 * Draws a row's menu button and, while the menu is open, its entries as links. A single state
 * drives it: the style that places the menu, which is undefined as long as the menu is closed.
 * Pressing the button measures the cell and stores that style; a second press, a click elsewhere
 * or focus moving out of the cell clears it. A chosen entry goes to the column's handler together
 * with the row's record.
 */
import { type CSSProperties, type FocusEvent, type MouseEvent, useEffect, useRef, useState } from 'react';
import { GridLink } from '../cells/GridLink.tsx';
import { getDataCollectionAttributes } from '../cells/trackingAttributes.ts';
import { useGrid } from '../grid/GridContext.ts';
import { GridIcon } from '../grid/GridIcon.tsx';
import { CELL, opener, releaseFocus } from '../grid/roles.ts';
import { toText } from '../model/cellText.ts';
import { type CellHandler, type GcGridRecord, type GridAction, isRecord } from '../model/record.ts';

export interface ActionMenuProps {
  record: GcGridRecord;
  handler?: CellHandler;
  width: number;
  /**
   * The position of the column, while parentIndex is that of the row. Group 7, row 2 and column 4
   * give marks that start with 7-2-4 and links with a data-gridposition of 2-4.
   */
  index: number;
  parentIndex: number;
  uniqueRowId: string | number;
}

const MENU_TOP_PADDING = 5;
const MENU_RIGHT_PADDING = 16;

/** A button that opens the menu of what can be done with a row. */
export function ActionMenu({ record, handler, width, index, parentIndex, uniqueRowId }: ActionMenuProps) {
  const { mark, qaLocator, uniqueGridClass, recordUniqueField, forceActionMenu, actionsPreloader } =
    useGrid();
  const [menuStyles, setMenuStyles] = useState<CSSProperties>();
  const cell = useRef<HTMLDivElement>(null);
  const isOpen = menuStyles !== undefined;
  // Anything but an array counts as no entries. With forceActionMenu the button is drawn even so,
  // and the open menu shows actionsPreloader; without it a non-breaking space takes the button's
  // place.
  const actions = Array.isArray(record.actions) ? record.actions.filter(isAction) : [];
  const place = `${uniqueRowId}-${parentIndex}-${index}`;

  const toggle = () => setMenuStyles(isOpen || !cell.current ? undefined : placeMenu(cell.current));
  useEffect(() => {
    if (!isOpen) return;
    // Leaves clicks on the button to toggle. React can run this effect before the click that
    // opened the menu has reached window, and without the test that same click would close it
    // again. The menu stands beside the button, not in it, so choosing an entry closes it too.
    const closeOutside = ({ target }: Event) => {
      const button = cell.current?.querySelector('.gc-grid-action-menu-container');
      if (!button?.contains(target as Node)) setMenuStyles(undefined);
    };
    window.addEventListener('click', closeOutside);
    return () => window.removeEventListener('click', closeOutside);
  }, [isOpen]);

  const closeBehindFocus = ({ relatedTarget }: FocusEvent) => {
    // Without a relatedTarget the focus went to no other element of the page, and the menu stays.
    // Moving on to another entry keeps it open as well.
    if (relatedTarget instanceof Element && !relatedTarget.closest('.gc-grid-action-menu'))
      setMenuStyles(undefined);
  };
  const choose = (action: GridAction) =>
    handler && ((event: MouseEvent) => handler(event, { record, action }));

  return (
    <div
      ref={cell}
      {...CELL}
      className="gc-grid-action-menu"
      style={{ width }}
      {...mark(`${place}-action-menu`)}
    >
      {actions.length > 0 || forceActionMenu ? (
        <div
          {...opener('Actions', isOpen, toggle)}
          onClickCapture={releaseFocus}
          className="gc-grid-action-menu-container"
          {...mark(`${place}-btn-action-menu-container`)}
        >
          <GridIcon
            name="menu"
            qaLocator={qaLocator}
            qaString={`${uniqueGridClass}-${place}-kol-icon-menu`}
          />
        </div>
      ) : (
        <div className="gc-grid-action-menu-container">{'\u00a0'}</div>
      )}
      {isOpen && (
        <div className="gc-grid-menu-wrapper" style={menuStyles} {...mark(`${place}-menu-wrapper`)}>
          <div className="gc-grid-menu-arrow-up" {...mark(`${place}-menu-arrow-up`)} />
          <div className="gc-grid-menu-container" {...mark(`${place}-menu-container`)}>
            {actions.map((action, position) => (
              <div key={action.id} className="gc-grid-menu-item" {...mark(`${place}-${position}-menu-item`)}>
                <GridLink
                  className="gc-grid-action-link"
                  href={action.link}
                  data-gridposition={`${parentIndex}-${index}`}
                  onClick={choose(action)}
                  onBlur={closeBehindFocus}
                  {...getDataCollectionAttributes(action.data, action.link)}
                  {...mark(`${uniqueRowId}-${record[recordUniqueField]}-${action.id}-action-link`)}
                >
                  {toText(action.name)}
                </GridLink>
              </div>
            ))}
            {actions.length === 0 && actionsPreloader}
          </div>
        </div>
      )}
    </div>
  );
}

const isAction = (entry: unknown): entry is GridAction => isRecord(entry);

/** Below the menu's symbol, against the right edge of the grid. */
function placeMenu(cell: HTMLElement): CSSProperties {
  const boxOf = (element: Element | null) => (element ?? cell).getBoundingClientRect();
  const icon = boxOf(cell.querySelector('.kol-icon-menu'));
  // An icon with its bottom at 120 and its right edge at 850, in a wrapper that starts at 40 and a
  // grid that ends at 900, gives a top of 120 - 40 + 5 = 85 and a right of 900 - 850 - 16 = 34.
  return {
    top: icon.bottom - boxOf(cell.closest('.gc-grid-outer-wrapper')).top + MENU_TOP_PADDING,
    right: boxOf(cell.closest('.gc-grid')).right - icon.right - MENU_RIGHT_PADDING,
  };
}
