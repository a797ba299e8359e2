/*
 * Lays out the tools that check everything or nothing, the columns of options, the confirming
 * button and a notice. It keeps no copy of the tree: each change computes a tree from the current
 * one and hands it to the owner, which passes it back to be drawn.
 */
import { type ComponentProps, useState } from 'react';
import { Icon } from '../controls/Icon.tsx';
import { pressable } from '../controls/pressable.ts';
import type { ComboboxLabels } from './ComboboxMultiSelectable.tsx';
import { OptionTable } from './OptionTable.tsx';
import { checkAll, isAnyChecked, type OptionNode, toggleOption } from './optionTree.ts';

interface OptionsPanelProps extends Omit<ComponentProps<'div'>, 'onChange'> {
  tree: OptionNode;
  labels: ComboboxLabels;
  /**
   * Receives the whole tree, not just the option that changed.
   */
  onChange: (tree: OptionNode) => void;
  /**
   * Takes no options, as the owner already holds the tree. The button stays disabled until
   * something is checked.
   */
  onConfirm: () => void;
}

/** The options to select among, and the button that confirms them. */
export function OptionsPanel({ tree, labels, onChange, onConfirm, ...rest }: OptionsPanelProps) {
  // Follows the parent option entered last: the notice shows if at least one of its direct
  // sub-options is restricted, and hides again on entering a parent with none. Entering an option
  // without sub-options leaves it as it was.
  const [needsAttention, setNeedsAttention] = useState(false);
  // The notice stays in the document either way, and only its class changes.
  const notice = 'homepage-combobox-options-required-notification';
  return (
    <div {...rest} className="homepage-combobox-options">
      <div className="homepage-combobox-options-toolbar">
        {labels.select}:
        <span {...pressable(() => onChange(checkAll(tree, true)))} className="homepage-combobox-options-tool">
          {labels.all}
        </span>
        <span
          {...pressable(() => onChange(checkAll(tree, false)))}
          className="homepage-combobox-options-tool"
        >
          {labels.none}
        </span>
      </div>
      <OptionTable
        node={tree}
        onToggle={(path) => onChange(toggleOption(tree, path))}
        onOpen={({ list = [] }) => setNeedsAttention(list.some(({ restricted }) => restricted))}
      />
      <button
        type="button"
        className="homepage-combobox-options-select"
        disabled={!isAnyChecked(tree)}
        onClick={onConfirm}
      >
        {labels.ok}
      </button>
      <div className={needsAttention ? notice : `${notice}--hidden`}>
        <Icon name="alert-error" className="homepage-combobox-options-required-icon" />
        <span className="homepage-combobox-options-required-label">{labels.required}</span>
      </div>
    </div>
  );
}
