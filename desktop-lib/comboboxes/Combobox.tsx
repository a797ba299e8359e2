/*
 * Shows an icon that opens a list, and reports the id of the item chosen by pointer or keyboard.
 * The container holds the focus and handles the keys, while the arrow keys only move a mark
 * through the list. Every opening and closing goes through `show`, which also clears that mark.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import { type ComponentType, type HTMLAttributes, useState } from 'react';
import { pressable } from '../controls/pressable.ts';
import { ItemRenderer as DefaultItem } from './ItemRenderer.tsx';
import './Combobox.css';

export interface ComboboxProps<Item extends { id: string }> {
  data: Item[];
  onSelect: (selected: { id: string }) => void;
  /** Shows one item, which it gets without its id. */
  ItemRenderer?: ComponentType<{ data: Omit<Item, 'id'> }>;
  /** The mark of the control. */
  uniqueId?: string;
}

/** An icon that opens a list and reports the item that is chosen. */
export function Combobox<Item extends { id: string }>({
  data,
  onSelect,
  ItemRenderer = DefaultItem,
  uniqueId,
}: ComboboxProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  // An index into `data`; -1 means that no item is marked, and looking it up then gives undefined.
  const [marked, setMarked] = useState(-1);
  if (data.length === 0) return null;

  const show = (isShown: boolean) => {
    setIsOpen(isShown);
    setMarked(-1);
  };
  // Only a key press reports the marked item here. A click on an item has already reported it by
  // the time it reaches the control, so reporting again would call `onSelect` twice.
  const button = pressable(({ type }) => {
    const item = data[marked];
    if (isOpen && item && type === 'keydown') onSelect({ id: item.id });
    show(!isOpen);
  }, isOpen);
  const props: HTMLAttributes<HTMLElement> = {
    ...button,
    // Stands after the spread to take the place of the button's own handler, which still gets the
    // other keys, and the arrows while the list is closed.
    onKeyDown: (event) => {
      const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
      if (isOpen && step) {
        event.preventDefault();
        // Adding the length keeps a step up from the first item from going negative: with three
        // items, 0 goes up to 2, and 2 goes down to 0.
        setMarked((marked + step + data.length) % data.length);
      } else button.onKeyDown?.(event);
    },
    onBlur: () => show(false),
  };
  // The click goes on to the control, which closes the list.
  const itemProps = (id: string) => ({ onClick: () => onSelect({ id }) });
  return (
    <div {...props} className="combobox-container" data-test={uniqueId}>
      <img src={isOpen ? Icon.BigArrowUp : Icon.BigArrowDown} alt="Dropdown" />
      {isOpen && (
        <ul className="combobox--list">
          {data.map(({ id, ...item }, index) => (
            <li
              key={id}
              {...itemProps(id)}
              className="combobox--list-item"
              data-marked={index === marked || undefined}
            >
              <ItemRenderer data={item} />
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}
