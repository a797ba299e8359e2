/*
 * Shows the chosen option in a combobox and opens a list of buttons below it or, on narrow pages,
 * at the bottom of the body. Focus stays on the combobox while the list is used: key presses
 * arrive there, move `activeIndex` and reach the options only through it, and
 * `aria-activedescendant` tells assistive technology which one is meant. Clicks, keys and blur all
 * open or close through `show`. A choice is only reported to the owner, who has to pass the new
 * `selectedValue` back for it to appear.
 */
import { type KeyboardEvent, useId, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { innerTestId } from '../innerTestId.ts';
import { Picture } from '../pictures/Picture.ts';
import type { ComboOptionProps } from './ComboOption.tsx';
import { stateAttributes } from './field.ts';
import styles from './MenuSelect.module.css';
import type { SelectProps } from './select.ts';

export interface MenuSelectProps extends SelectProps {
  /** On narrow screens the menu stands at the bottom of the page. */
  isSelectMenuUsingPortal?: boolean;
  /** Opening the menu brings the control into the middle of the view. */
  scrollToContainerOnClick?: boolean;
}

/** A select that draws its own menu. */
export function MenuSelect({
  options,
  selectedValue = '',
  onChange,
  placeholder = '',
  isSelectMenuUsingPortal = true,
  scrollToContainerOnClick = false,
  dataTestId,
  ...states
}: MenuSelectProps) {
  // Prefix for the element ids that the ARIA attributes refer to: the menu, the label and each
  // option by its index.
  const id = useId();
  const control = useRef<HTMLDivElement>(null);
  const menu = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Kept when the menu closes, so it opens again with the same option active.
  const [activeIndex, setActiveIndex] = useState(0);

  // The owner may pass either the value or the label: '40' and 'Austria' would both select {
  // value: '40', label: 'Austria' }.
  const isSelected = ({ props }: (typeof options)[number]) =>
    props.value === selectedValue || props.label === selectedValue;
  const selectedLabel = options.find(isSelected)?.props.label ?? '';
  // Measured anew at each call, in rendering as well as on blur. A resize alone does not draw the
  // menu again.
  const isMenuAtPageBottom = () => isSelectMenuUsingPortal && document.documentElement.clientWidth < 600;

  // The only place that sets `isOpen`, so the check for a disabled control covers click, keys and
  // blur alike.
  const show = (isShown: boolean) => {
    if (states.isDisabled) {
      return;
    }
    setIsOpen(isShown);
    if (isShown && scrollToContainerOnClick) {
      control.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
    }
  };

  // Passes on just these two fields, whatever else the option's props hold.
  const choose = ({ value, label }: ComboOptionProps) => {
    show(false);
    onChange({ value, label });
  };

  // An index past either end has no option and is ignored, so the highlight stops there and does
  // not wrap around. The lookup in `children` relies on the option buttons being the menu's only
  // children, in the order of `options`.
  const activate = (index: number) => {
    if (options[index]) {
      setActiveIndex(index);
      menu.current?.children[index]?.scrollIntoView({ block: 'nearest' });
    }
  };

  const handleKeyDown = (event: KeyboardEvent) => {
    // Keys without an entry keep their normal effect: Tab still moves the focus on.
    const actions: Record<string, () => void> = isOpen
      ? {
          ArrowDown: () => activate(activeIndex + 1),
          ArrowUp: () => activate(activeIndex - 1),
          // The list may be empty or have become shorter than the active index; Enter then does
          // nothing.
          Enter: () => options[activeIndex] && choose(options[activeIndex].props),
          // Does nothing, but the entry is needed: it gets the key's default action, scrolling the
          // page, prevented.
          Space: () => {},
        }
      : { Enter: () => show(true), Space: () => show(true) };
    const action = actions[event.code];
    if (action) {
      // The keys would scroll the page as well.
      event.preventDefault();
      action();
    }
  };

  const drawMenu = () => (
    <div
      ref={menu}
      id={`${id}menu`}
      className={styles.menu}
      role="listbox"
      aria-label={placeholder}
      data-at-page-bottom={isMenuAtPageBottom() || undefined}
      data-testid={innerTestId(dataTestId, '_select-menu')}
      // Keeps the focus, whose loss would close the menu before the click.
      onMouseDown={(event) => event.preventDefault()}
    >
      {options.map((option, index) => (
        <button
          type="button"
          key={option.key}
          id={`${id}${index}`}
          className={styles.option}
          role="option"
          tabIndex={-1}
          aria-selected={isSelected(option)}
          data-active={index === activeIndex}
          data-testid={innerTestId(dataTestId, `_option-item-${option.props.value}`)}
          // Not when the pointer enters: arrow keys may have scrolled the option under a pointer at rest.
          onPointerMove={() => setActiveIndex(index)}
          onClick={() => choose(option.props)}
        >
          {option}
        </button>
      ))}
    </div>
  );

  // The menu is a sibling of the combobox, not a child. React passes events from a portal on to
  // the parents in its own tree, so inside the combobox a click in the menu would also run the
  // toggle.
  return (
    <div ref={control} className={styles.control}>
      <div
        className={styles.box}
        role="combobox"
        tabIndex={0}
        aria-label={selectedValue ? `Selected ${selectedLabel}` : placeholder}
        aria-describedby={`${id}label`}
        aria-expanded={isOpen}
        aria-controls={`${id}menu`}
        aria-activedescendant={isOpen ? `${id}${activeIndex}` : undefined}
        aria-disabled={states.isDisabled}
        aria-invalid={states.isError}
        data-testid={dataTestId}
        {...stateAttributes(states)}
        onKeyDown={handleKeyDown}
        onBlur={() => !isMenuAtPageBottom() && show(false)}
        onClick={() => show(!isOpen)}
      >
        <div className={styles.head} data-testid={innerTestId(dataTestId, '_select-wrapper')}>
          <div className={styles.texts}>
            <div id={`${id}label`} className={styles.label}>
              {selectedValue && <span className={styles.risenLabel}>{placeholder}</span>}
            </div>
            <div className={styles.value} data-testid={innerTestId(dataTestId, '_selected-option')}>
              {selectedValue ? selectedLabel : placeholder}
            </div>
          </div>
          <img
            src={isOpen ? Picture.ChevronUp : Picture.ChevronDown}
            alt={isOpen ? 'Hide select dropdown' : 'Open select dropdown'}
            aria-hidden="true"
          />
        </div>
      </div>
      {isOpen && (isMenuAtPageBottom() ? createPortal(drawMenu(), document.body) : drawMenu())}
    </div>
  );
}
