import { classes } from '@zek/responsive-common-ui/classes';
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { pressable } from '../controls/pressable.ts';
import { OptionsPanel } from './OptionsPanel.tsx';
import { hasSubOptions, type OptionNode, readTree, type SummaryLabels, summarise } from './optionTree.ts';
import './ComboboxMultiSelectable.css';

export interface ComboboxLabels extends SummaryLabels {
  select?: ReactNode;
  ok?: ReactNode;
  required?: ReactNode;
}

export interface ComboboxMultiSelectableProps extends Omit<ComponentProps<'div'>, 'children' | 'onSelect'> {
  /** The root of the tree of options. It is no option itself. */
  children: OptionNode;
  /** Called with the options as they are checked, when the participant confirms them. */
  onSelect: (options: OptionNode[]) => void;
  labels?: ComboboxLabels;
  /** Shown until the options open, or the owner draws the control again. */
  placeholder?: string;
  /** Stands before what is selected. */
  prePlaceholder?: string;
  dataUnique?: string;
}

/** A field that says which options are selected, with a panel to select among them. */
export function ComboboxMultiSelectable(props: ComboboxMultiSelectableProps) {
  const {
    children: given,
    onSelect,
    labels = {},
    placeholder,
    prePlaceholder,
    className,
    dataUnique,
    ...rest
  } = props;
  const root = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [source, setSource] = useState(given);
  const [tree, setTree] = useState(() => readTree(given));
  /** The properties for which the placeholder still shows. */
  const [firstProps, setFirstProps] = useState<typeof props | null>(props);

  if (given !== source) {
    setSource(given);
    setTree(readTree(given));
  }

  /** What was not confirmed is dropped, whether the panel opens or closes. */
  const show = (isShown: boolean) => {
    setTree(readTree(given));
    setFirstProps(null);
    setIsOpen(isShown);
  };

  const handleWindowClick = useEffectEvent(({ target }: MouseEvent) => {
    if (isOpen && target instanceof Node && !root.current?.contains(target)) show(false);
  });
  useEffect(() => {
    window.addEventListener('click', handleWindowClick);
    return () => window.removeEventListener('click', handleWindowClick);
  }, []);

  const focusProps: ComponentProps<'div'> = {
    tabIndex: -1,
    onBlur: ({ currentTarget, relatedTarget }) => {
      if (isOpen && relatedTarget && !currentTarget.contains(relatedTarget)) show(false);
    },
  };
  return (
    <div
      {...focusProps}
      ref={root}
      className={classes('combobox-multiselectable', className)}
      data-unique={dataUnique}
    >
      <div
        {...pressable(() => show(!isOpen), isOpen)}
        className={classes('combobox-multiselectable-placeholder', isOpen ? 'arrow-right' : 'arrow-down')}
      >
        {prePlaceholder}
        <span className="combobox-multiselectable-placeholder-content">
          {(props === firstProps && placeholder) || summarise(tree, labels)}
        </span>
      </div>
      {isOpen && hasSubOptions(tree) && (
        <OptionsPanel
          {...rest}
          tree={tree}
          labels={labels}
          onChange={setTree}
          onConfirm={() => {
            onSelect(tree.list ?? []);
            show(false);
          }}
        />
      )}
    </div>
  );
}
