/*
 * Draws the tree of options as columns, in which each table renders the next one for the option
 * entered last. A table remembers only which option that is; the checks live in the tree, which
 * the owner replaces. Toggles travel up as a path of ids, and the opening of sub-options is
 * reported through the same chain of columns.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { type ComponentProps, useId, useState } from 'react';
import { Icon } from '../controls/Icon.tsx';
import { isPress } from '../controls/pressable.ts';
import { hasSubOptions, isIndeterminate, type OptionNode, type OptionPath } from './optionTree.ts';

interface OptionTableProps {
  /** The option whose sub-options the first column shows. */
  node: OptionNode;
  /**
   * The ids that lead from the root to `node`, without the root's own, so it is empty for the
   * first column. Toggling "a" below the option 1 reports [1, "a"].
   */
  path?: OptionPath;
  onToggle: (path: OptionPath) => void;
  /** Called when the sub-options of an option show. */
  onOpen: (option: OptionNode) => void;
}

/** A column of options. The sub-options of the one that was entered last follow in the next column. */
export function OptionTable({ node, path = [], onToggle, onOpen }: OptionTableProps) {
  // Kept as text because ids may be numbers, and as an id rather than an option because options
  // are looked up afresh in each new tree.
  const [enteredId, setEnteredId] = useState<string>();
  const options = node.list ?? [];
  // Finds the current version of the option, so the next column shows new checks at once. If the
  // option has gone from the list, that column goes too.
  const entered = options.find(({ id }) => String(id) === enteredId);
  return (
    <div className="homepage-combobox-options-table">
      <div role="tree" className="homepage-combobox-options-column">
        {options.map((option) => (
          <OptionRow
            key={`${option.name}-${option.id}`}
            option={option}
            isNested={path.length > 0}
            isSelected={option === entered}
            onToggle={() => onToggle([...path, option.id])}
            onEnter={() => {
              setEnteredId(String(option.id));
              // An option without sub-options is entered as well, which closes the next column,
              // but it is not reported as opened.
              if (hasSubOptions(option)) onOpen(option);
            }}
          />
        ))}
      </div>
      {entered && hasSubOptions(entered) && (
        <OptionTable
          key={enteredId}
          node={entered}
          path={[...path, entered.id]}
          onToggle={onToggle}
          onOpen={onOpen}
        />
      )}
    </div>
  );
}

interface OptionRowProps {
  option: OptionNode;
  isNested: boolean;
  isSelected: boolean;
  onToggle: () => void;
  onEnter: () => void;
}

/**
 * With a pointer, hovering enters the option and a click toggles it. With the keyboard, a press on
 * a focused parent row enters it, and toggling is left to the check box. Rows without sub-options
 * take no focus themselves. The check box keeps its click from the row, or one click would toggle
 * twice.
 */
function OptionRow({ option, isNested, isSelected, onToggle, onEnter }: OptionRowProps) {
  // The label names both the row and its check box.
  const labelId = useId();
  const isParent = hasSubOptions(option);
  const isPartly = isIndeterminate(option);
  const rowProps: ComponentProps<'div'> = {
    // A plain element: inside a button, screen readers would not find the check box.
    role: 'treeitem',
    'aria-labelledby': labelId,
    ...(isParent && { tabIndex: 0, 'aria-expanded': isSelected }),
    onMouseEnter: onEnter,
    onClick: onToggle,
    onKeyDown: (event) => {
      // Keys pressed in the check box bubble up to here and must keep their effect there, so only
      // presses on the row itself count.
      if (event.target !== event.currentTarget || !isPress(event)) return;
      event.preventDefault();
      onEnter();
    },
  };
  return (
    <div
      {...rowProps}
      className={classes(
        'homepage-combobox-options-options',
        (option.checked || isPartly) && 'checked',
        isSelected && 'selected',
        isNested && 'nested',
      )}
    >
      <input
        type="checkbox"
        className="homepage-combobox-options-checkbox"
        aria-labelledby={labelId}
        checked={option.checked ?? false}
        onChange={onToggle}
        onClick={(event) => event.stopPropagation()}
      />
      {isPartly && <span className="homepage-combobox-options-indeterminate" />}
      {option.restricted && (
        <span className="homepage-combobox-options-icon-container">
          <Icon name="alert-error" />
        </span>
      )}
      <span id={labelId} className={classes('homepage-combobox-options-option', isParent && 'arrow-right')}>
        {option.label}
      </span>
    </div>
  );
}
