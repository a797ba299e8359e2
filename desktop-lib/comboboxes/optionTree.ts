import type { ReactNode } from 'react';

/** An option, with its sub-options where it has any. */
export interface OptionNode {
  /** Tells the option from its siblings. */
  id: string | number;
  label?: ReactNode;
  list?: OptionNode[];
  /** Of an option with sub-options, whether all of them are checked. */
  checked?: boolean;
  /** Needs the participant's attention. */
  restricted?: boolean;
  name?: string;
}

/** The ids that lead from the root to an option. */
export type OptionPath = readonly OptionNode['id'][];

export const hasSubOptions = ({ list = [] }: OptionNode): boolean => list.length > 0;

const leavesOf = (node: OptionNode): OptionNode[] =>
  (node.list ?? []).flatMap((option) => (hasSubOptions(option) ? leavesOf(option) : option));

export const checkAll = (node: OptionNode, checked: boolean): OptionNode => ({
  ...node,
  checked,
  list: node.list?.map((option) => checkAll(option, checked)),
});

export const isAnyChecked = (node: OptionNode): boolean =>
  (node.list ?? []).some((option) => option.checked || isAnyChecked(option));

/** Some, but not all, of its sub-options are checked. */
export const isIndeterminate = ({ checked, list = [] }: OptionNode): boolean =>
  !checked && list.some((option) => option.checked) && list.some((option) => !option.checked);

/** A caller's tree, in which a checked option stands for all below it. */
export const readTree = (root: OptionNode): OptionNode => checkParents(checkBelow(root));

const checkBelow = (node: OptionNode): OptionNode =>
  node.checked ? checkAll(node, true) : { ...node, list: node.list?.map(checkBelow) };

const checkParents = (node: OptionNode): OptionNode => {
  // An option with an empty list keeps its own state, and does not decide over those above it.
  const leaves = leavesOf(node).filter(({ list }) => !list);
  return {
    ...node,
    checked: leaves.length > 0 ? leaves.every((leaf) => leaf.checked) : Boolean(node.checked),
    list: node.list?.map(checkParents),
  };
};

/** Checks or unchecks an option with all below it. */
export const toggleOption = (root: OptionNode, path: OptionPath): OptionNode =>
  checkParents(toggleAt(root, path));

const toggleAt = (node: OptionNode, [id, ...rest]: OptionPath): OptionNode =>
  id === undefined
    ? checkAll(node, !node.checked)
    : { ...node, list: node.list?.map((option) => (option.id === id ? toggleAt(option, rest) : option)) };

export interface SummaryLabels {
  all?: ReactNode;
  none?: ReactNode;
  selected?: (count: number) => ReactNode;
}

/** What is checked, in a few words. */
export function summarise(
  root: OptionNode,
  { all, none, selected = (count) => `${count} ` }: SummaryLabels,
): ReactNode {
  const leaves = leavesOf(root);
  const checked = leaves.filter((leaf) => leaf.checked);
  if (checked.length === leaves.length) return all;
  if (checked.length === 0) return none;
  return checked.length === 1 ? checked[0]?.label : selected(checked.length);
}
