/*
 * Keeps the ids of open groups with the revision they belong to. Changes store a new set, since
 * React would not notice one altered in place.
 */
import { useState } from 'react';
import { type GridEntry, type GroupId, groupsBelow, groupsOpenedFirst } from '../model/tree.ts';

interface OpenGroups {
  /** The data that the groups were last opened for. */
  revision: object | undefined;
  expanded: ReadonlySet<GroupId>;
}

/** The open groups. New data open the default ones, where none is open. */
export function useExpanded(
  entries: readonly GridEntry[],
  revision: object,
  defaultOpenedIds: readonly (string | number)[],
  onExpandChanged: ((ids: GroupId[]) => void) | undefined,
) {
  const [open, setOpen] = useState<OpenGroups>({ revision: undefined, expanded: new Set() });
  let { expanded } = open;
  // Runs while drawing, so the old state is not shown first; storing the revision stops the
  // repetition. Open groups survive new data.
  if (open.revision !== revision) {
    if (expanded.size === 0) expanded = new Set(groupsOpenedFirst(defaultOpenedIds, entries));
    setOpen({ revision, expanded });
  }

  const change = (ids: Iterable<GroupId>) => {
    const next = new Set(ids);
    setOpen({ revision, expanded: next });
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
      // Closing a group closes those inside it too: with 1 and its inner 2 open, closing 1 leaves
      // none. Opening adds just the one id.
      const withInner = new Set([id, ...groupsBelow(id, entries)]);
      change(expanded.has(id) ? [...expanded].filter((other) => !withInner.has(other)) : [...expanded, id]);
    },
  };
}
