import { useState } from 'react';
import { type GridEntry, type GroupId, groupsBelow, groupsOpenedFirst } from '../model/tree.ts';

interface OpenGroups {
  /** The data for which groups were last opened by themselves. */
  setUp: object | undefined;
  expanded: ReadonlySet<GroupId>;
}

/** The open groups. New data open the default ones, where none is open. */
export function useExpanded(
  entries: readonly GridEntry[],
  setUp: object,
  defaultOpenedIds: readonly (string | number)[],
  onExpandChanged: ((ids: GroupId[]) => void) | undefined,
) {
  const [open, setOpen] = useState<OpenGroups>({ setUp: undefined, expanded: new Set() });
  let { expanded } = open;
  if (open.setUp !== setUp) {
    if (expanded.size === 0) expanded = new Set(groupsOpenedFirst(defaultOpenedIds, entries));
    setOpen({ setUp, expanded });
  }

  const change = (ids: Iterable<GroupId>) => {
    const next = new Set(ids);
    setOpen({ setUp, expanded: next });
    onExpandChanged?.([...next]);
  };
  const allGroups = () => entries.flatMap(({ groupId }) => groupId ?? []);
  return {
    expanded,
    areAllOpen: () => allGroups().every((id) => expanded.has(id)),
    areAllClosed: () => !allGroups().some((id) => expanded.has(id)),
    expandAll: () => change(allGroups()),
    collapseAll: () => change([]),
    toggleExpand(id: GroupId) {
      const closed = new Set([id, ...groupsBelow(id, entries)]);
      change(expanded.has(id) ? [...expanded].filter((open) => !closed.has(open)) : [...expanded, id]);
    },
  };
}
