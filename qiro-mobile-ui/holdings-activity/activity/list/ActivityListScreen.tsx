import { ListWrapper, NotificationContainer, Stack } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { ActivityStatus } from '../../../core/activity/activityStatus.ts';
import { ACTIVITY_STATUS_TABS } from '../../../core/activity/activityTypes.ts';
import { ErrorSplashScreen } from '../../../core/errors/ErrorSplashScreen.tsx';
import { applyFilters } from '../../../core/filters/filterReducers.ts';
import { isFilterApplied, selectFilteredRecords } from '../../../core/filters/selectFilteredRecords.ts';
import { DisclosuresRow } from '../../../core/lists/DisclosuresRow.tsx';
import { EmptyList } from '../../../core/lists/EmptyList.tsx';
import { InfoMessage } from '../../../core/lists/InfoMessage.tsx';
import { ListContainer } from '../../../core/lists/ListContainer.tsx';
import { invalidateResource } from '../../../core/requests/resourceActions.ts';
import { loadScreen } from '../../../core/screens/loadScreen.tsx';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { updateActivityType, updateActivityViewDetailsId } from '../../../core/store/uiActions.ts';
import { type TextKey, useTexts } from '../../../core/texts/index.ts';
import { reportRecordClick } from '../activityAnalytics.ts';
import { ActivityHeader } from './ActivityHeader.tsx';
import styles from './ActivityListScreen.module.css';
import { ActivityRow, ActivityRowPreloader } from './ActivityRow.tsx';
import type { ActivityList } from './activityList.ts';
import { DetailsHeader } from './DetailsHeader.tsx';

const FilterScreen = loadScreen(
  async () => (await import('../../../core/filters/FilterScreen.tsx')).FilterScreen,
);

/** The height of the header, in px. */
const HEADER_HEIGHT = 119;

interface OpenDetails {
  id: string;
  status: ActivityStatus;
  isClosing: boolean;
}

interface ActivityListScreenProps<Row extends object> {
  list: ActivityList<Row>;
  records: FetchState<readonly Row[]>;
  /** Asks again after a failure; where it is missing, for the records alone. */
  handleOnError?: () => void;
}

/** One list of the activity tab, by status, with its filter and the details of its records. */
export function ActivityListScreen<Row extends object>({
  list,
  records,
  handleOnError,
}: ActivityListScreenProps<Row>) {
  const { type, resource, Details } = list;
  const t = useTexts();
  const dispatch = useAppDispatch();
  const filter = useAppSelector(({ activity }) => activity[type].filter);
  const notifications = useAppSelector(({ core }) => core.notifications);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [details, setDetails] = useState<OpenDetails | null>(null);
  const [showsDisclosures, setShowsDisclosures] = useState(false);

  const [firstTab] = ACTIVITY_STATUS_TABS[type];
  const tabs: readonly { id: ActivityStatus; displayName: TextKey }[] = ACTIVITY_STATUS_TABS[type];
  const tab = tabs.find(({ id }) => id === filter.byStatus) ?? firstTab;

  const loadAgain = handleOnError ?? (() => dispatch(invalidateResource(resource)));
  const open = useEffectEvent(() => {
    dispatch(updateActivityType(type));
    dispatch(applyFilters(resource, { byStatus: firstTab.id }));
    if (records.error) loadAgain();
  });
  // Before the first picture, which would otherwise show the tab, or the failure, that was left last.
  useLayoutEffect(() => open(), []);

  function select(record: Row) {
    if (list.reportsClickFirst) reportRecordClick(t, type, tab.displayName);
    if (list.onSelect?.(record, dispatch) === false) return;
    const id = list.idOf(record);
    dispatch(updateActivityViewDetailsId({ key: list.keyOf?.(record) ?? id, type }));
    setDetails({ id, status: tab.id, isClosing: false });
    if (!list.reportsClickFirst) reportRecordClick(t, type, tab.displayName);
  }

  /** Another record may have been opened since a button of this one was tapped. */
  const closeDetails = (id?: string) =>
    setDetails((open) => (open && open.id === id ? { ...open, isClosing: true } : open));
  const findRecord = (id: string) => records.data.find((record) => list.idOf(record) === id);
  const openRecord = details && findRecord(details.id);
  // How the cancellation of another record ended would seem to be said of the open one: it waits.
  const shownNotifications = details
    ? notifications.filter(({ id }) => id === details.id || !findRecord(id))
    : notifications;

  const shownRecords = selectFilteredRecords({ filter, fetch: records }, resource);
  const isNarrowed = isFilterApplied(resource, filter);
  const shortName = list.recordsNames?.[tab.id];
  return (
    <>
      {list.showsNotifications && (
        <NotificationContainer notifications={shownNotifications} style={{ zIndex: 1000 }} />
      )}
      <ListWrapper>
        <div className={styles.list}>
          <ListContainer
            uniqueId={list.listId}
            data={shownRecords}
            rowDecorator={<ActivityRow layout={list.row} records={shownRecords} onSelect={select} />}
            recordHeight={list.row.height}
            isLoading={records.isLoading}
            preloaderRenderer={<ActivityRowPreloader layout={list.row} />}
            isError={Boolean(records.error)}
            errorRenderer={<ErrorSplashScreen handleOnRefresh={loadAgain} />}
            noDataRenderer={
              <EmptyList
                label={shortName ? t.code(shortName) : `${t(tab.displayName)} ${t.code(list.recordsName)}`}
                isFilterApplied={isNarrowed}
              />
            }
            endListRenderer={
              shownRecords.length > 0 && (
                <DisclosuresRow
                  disclosureType="ACTIVITY"
                  showDisclosuresModal={showsDisclosures}
                  handleDisclosuresRowClick={() => setShowsDisclosures(true)}
                  handleCloseDisclosuresModal={() => setShowsDisclosures(false)}
                />
              )
            }
            viewportVerticalDisplacement={HEADER_HEIGHT}
            isHidden={isFilterOpen || (details !== null && !details.isClosing)}
            backToTop
          >
            <ActivityHeader
              tabs={tabs.map(({ id, displayName }) => ({ id, displayName: t.code(displayName) }))}
              status={tab.id}
              handleTab={(byStatus) => dispatch(applyFilters(resource, { byStatus }))}
              isFilterApplied={isNarrowed}
              handleFilterClick={() => setFilterOpen(true)}
            />
          </ListContainer>
        </div>
      </ListWrapper>
      {isFilterOpen && (
        <Stack
          uniqueId="filter"
          showStack
          header={<DetailsHeader label={t('common.activity.header.back.button.label.filter')} />}
          handleOnClose={() => setFilterOpen(false)}
          handleOnDismiss={() => setFilterOpen(false)}
        >
          <FilterScreen actionPrefix={resource} handleFilterClose={() => setFilterOpen(false)} />
        </Stack>
      )}
      <Stack
        uniqueId={list.detailsId}
        showStack={details !== null}
        header={<DetailsHeader label={t.code(list.detailsTitle)} />}
        externalCloseAction={details?.isClosing}
        handleOnClose={() => closeDetails(details?.id)}
        handleOnDismiss={() => setDetails(null)}
      >
        {details && openRecord && (
          <Details
            key={details.id}
            record={openRecord}
            status={details.status}
            handleRefresh={() => select(openRecord)}
            handleOnClose={() => closeDetails(details.id)}
          />
        )}
        {details && !openRecord && <InfoMessage label={t('common.empty')} />}
      </Stack>
    </>
  );
}
