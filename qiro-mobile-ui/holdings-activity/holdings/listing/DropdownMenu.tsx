import { type KeyboardEvent, type RefObject, useEffect, useEffectEvent } from 'react';
import type { RecordMenuItem } from '../actions/useRecordActions.ts';
import styles from './DropdownMenu.module.css';

interface DropdownMenuProps {
  /** The button that the menu hangs on. */
  anchor: RefObject<HTMLElement | null>;
  actions: readonly RecordMenuItem[];
  onClose: () => void;
}

/** The actions of a record. The next click closes them, wherever it is made. */
export function DropdownMenu({ anchor, actions, onClose }: DropdownMenuProps) {
  const closeUnlessToggled = useEffectEvent(({ target }: MouseEvent) => {
    const isToggled = target instanceof Node && anchor.current?.contains(target);
    if (!isToggled) onClose();
  });
  useEffect(() => {
    document.addEventListener('click', closeUnlessToggled);
    return () => document.removeEventListener('click', closeUnlessToggled);
  }, []);

  function handleKey(event: KeyboardEvent<HTMLElement>) {
    const items = [...event.currentTarget.querySelectorAll('button')];
    const current = items.findIndex((item) => item.matches(':focus'));
    if (event.key === 'ArrowDown') items.at((current + 1) % items.length)?.focus();
    else if (event.key === 'ArrowUp') items.at(current - 1)?.focus();
    else if (event.key === 'Escape') anchor.current?.focus();
    if (event.key === 'Escape' || event.key === 'Tab') onClose();
    else if (event.key.startsWith('Arrow')) event.preventDefault();
  }

  return (
    <div
      ref={openWithFocus}
      role="menu"
      tabIndex={-1}
      className={styles.menu}
      data-testid="dropdown-menu"
      onKeyDown={handleKey}
    >
      {actions.map(({ name, label, handler }) => (
        <button
          key={name}
          type="button"
          role="menuitem"
          tabIndex={-1}
          className={styles.item}
          onClick={() => {
            anchor.current?.focus(); // A dialog that the action opens gives the focus back to it.
            handler();
          }}
        >
          {label}
        </button>
      ))}
    </div>
  );
}

/** Opens the menu above its record where there is no room below. Above the first record, nobody could scroll to it. */
function openWithFocus(menu: HTMLElement | null) {
  if (!menu) return;
  menu.toggleAttribute('data-above', menu.getBoundingClientRect().bottom > window.innerHeight);
  const listTop = menu.closest('ul')?.getBoundingClientRect().top ?? 0;
  if (menu.getBoundingClientRect().top < listTop) menu.removeAttribute('data-above');
  menu.querySelector('button')?.focus({ preventScroll: true });
}
