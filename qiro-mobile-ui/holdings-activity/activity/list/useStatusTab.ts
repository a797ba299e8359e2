import { useEffect, useState } from 'react';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { ACTIVITY_STATUS, type ActivityStatus } from '#core/activity/activityStatus.ts';
import { ACTIVITY_STATUS_TABS } from '#core/activity/activityTypes.ts';
import { filterRecords } from '#core/filters/filterRecords.ts';
import { useFilter } from '#core/filters/useFilter.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { ActivityList } from './activityList.ts';

interface StatusTab {
  id: ActivityStatus;
  displayName: TextKey;
}

/** What a list has shown since it was loaded. Whoever comes back to it finds it on its first tab. */
const shownBefore = new WeakSet<readonly object[]>();

/** The status tab of a list, and what chooses another one. */
export function useStatusTab<Row extends object>(
  { type, resource }: ActivityList<Row>,
  records: readonly Row[],
): [tab: StatusTab, choose: (status: ActivityStatus, options?: { isKept: boolean }) => void] {
  const criteria = activityFilters[resource];
  const [filter] = useFilter(resource, criteria);
  const tabs: readonly StatusTab[] = ACTIVITY_STATUS_TABS[type];
  const [firstTab] = ACTIVITY_STATUS_TABS[type];
  const [chosen, setChosen] = useState({
    tab: firstTab as StatusTab,
    records: shownBefore.has(records) ? records : null,
    isKept: false,
  });
  useEffect(() => void shownBefore.add(records), [records]);

  // A list that was loaded anew, here or ahead, opens on its first tab that has records.
  if (chosen.records !== records) {
    const hasRecords = ({ id }: StatusTab) =>
      filterRecords(criteria, { ...filter, byStatus: id }, records).length > 0;
    const found = chosen.isKept ? undefined : tabs.find(hasRecords);
    setChosen({ tab: found ?? chosen.tab, records, isKept: false });
  }

  /** With `isKept`, the tab stays when the list comes that is being loaded anew. */
  const choose = (status: ActivityStatus, { isKept } = { isKept: false }) =>
    setChosen({ tab: tabs.find(({ id }) => id === status) ?? firstTab, records, isKept });
  return [chosen.tab, choose];
}

/** The tab under which a record stands. */
export function statusOf(list: keyof typeof activityFilters, record: object): ActivityStatus | undefined {
  const criteria = activityFilters[list];
  return Object.values(ACTIVITY_STATUS).find(
    (byStatus) => filterRecords(criteria, { ...criteria.defaults, byStatus }, [record]).length > 0,
  );
}
