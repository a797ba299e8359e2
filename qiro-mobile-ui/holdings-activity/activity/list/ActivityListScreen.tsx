import { ListWrapper, NotificationContainer, Stack } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/resources';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { retryCompanySettings } from '#core/company/retryCompanySettings.ts';
import { Guarded } from '#core/errors/Guarded.tsx';
import { FilterScreen } from '#core/filters/FilterScreen.tsx';
import { useFilteredRecords } from '#core/filters/useFilter.ts';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { EmptyList } from '#core/lists/EmptyList.tsx';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { ListContainer } from '#core/lists/ListContainer.tsx';
import { ListFailure } from '#core/lists/ListFailure.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { focusPage } from '#core/transitions/pageFocus.ts';
import { reportRecordClick } from '../activityAnalytics.ts';
import { ActivityHeader } from './ActivityHeader.tsx';
import styles from './ActivityListScreen.module.css';
import { ActivityRow, ActivityRowPreloader } from './ActivityRow.tsx';
import type { ActivityList } from './activityList.ts';
import { DetailsHeader } from './DetailsHeader.tsx';
import { statusOf, useStatusTab } from './useStatusTab.ts';

interface ActivityListScreenProps<Row extends object> {
  list: ActivityList<Row>;
  records: FetchState<readonly Row[]>;
  /** Asks again after a failure. */
  handleOnError: () => void;
  /** Asks for what the details of the chosen record need. Where it returns false, they don't open. */
  handleSelect?: (record: Row) => unknown;
}

/** The record whose details are open, so that it is found again in a list that was loaded anew. */
interface OpenDetails {
  id: string;
  /** An order that was split is several records of one reference: this is the place among them. */
  part: number;
  isClosing: boolean;
}

/** One list of the activity tab, by status, with its filter and the details of its records. */
export function ActivityListScreen<Row extends object>({
  list,
  records,
  handleOnError,
  handleSelect,
}: ActivityListScreenProps<Row>) {
  const { type, resource, Details } = list;
  const dispatch = useAppDispatch();
  const notifications = useAppSelector((state) => state.notifications);
  const cancellations = useAppSelector((state) => Object.values(state.cancellations).flat(), shallowEqual);
  const [tab, setStatus] = useStatusTab(list, records.data);
  const [shownRecords, isNarrowed] = useFilteredRecords(
    resource,
    activityFilters[resource],
    records.data,
    tab.id,
  );
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [details, setDetails] = useState<OpenDetails | null>(null);
  const [showsDisclosures, setShowsDisclosures] = useState(false);

  // Before the screen is painted: it would show the failure of the last visit for a moment.
  const retry = useEffectEvent(() => {
    if (records.error) handleOnError();
    dispatch(retryCompanySettings());
  });
  useLayoutEffect(() => retry(), []);

  const listReference = useRef<HTMLDivElement>(null);
  const hasDetails = details !== null;
  useEffect(() => {
    if (!hasDetails) return;
    // A cancelled record has left the list, and with it the row that had the focus: give it to the page.
    return () => {
      if (listReference.current) focusPage(listReference.current);
    };
  }, [hasDetails]);

  /** A record without a reference is known by all of its members. */
  const idOf = (record: Row) => String(list.referenceOf?.(record) || JSON.stringify(record));
  const findRecords = (id: string) => records.data.filter((record) => idOf(record) === id);
  const openRecord = details && findRecords(details.id)[details.part];

  function select(record: Row) {
    if (list.reportsClickFirst) reportRecordClick(type, tab.displayName);
    if (handleSelect?.(record) === false) return;
    const id = idOf(record);
    setDetails({ id, part: findRecords(id).indexOf(record), isClosing: false });
    if (!list.reportsClickFirst) reportRecordClick(type, tab.displayName);
  }

  /** Closes these details, but not those of another record that was opened meanwhile. */
  const closeDetails = (closed: OpenDetails | null) =>
    setDetails((open) =>
      open && open.id === closed?.id && open.part === closed.part ? { ...open, isClosing: true } : open,
    );

  // Hide other records' notices while details are open: they would seem to be about the open one.
  const isOfRecord = (id: string) =>
    findRecords(id).length > 0 || cancellations.some(({ reference }) => reference === id);
  const shownNotifications = details
    ? notifications.filter(({ id }) => String(id) === details.id || !isOfRecord(String(id)))
    : notifications;

  const detailsTitle = t.code(list.detailsTitle);
  const filterTitle = t('common.activity.header.back.button.label.filter');
  const shortName = list.recordsNames?.[tab.id];
  return (
    <>
      {list.showsNotifications && (
        <NotificationContainer notifications={shownNotifications} style={{ zIndex: 1000 }} />
      )}
      <ListWrapper>
        <div ref={listReference} className={styles.list}>
          <ListContainer
            uniqueId={list.listId}
            data={shownRecords}
            drawRow={(record, isLast) => (
              <ActivityRow layout={list.row} record={record} isLast={isLast} onSelect={select} />
            )}
            recordHeight={list.row.height}
            isLoading={records.isLoading}
            preloaderRenderer={<ActivityRowPreloader layout={list.row} />}
            isError={Boolean(records.error)}
            errorRenderer={<ListFailure onRefresh={handleOnError} />}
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
            isHidden={isFilterOpen || (hasDetails && !details.isClosing)}
            backToTop
          >
            <ActivityHeader
              type={type}
              status={tab.id}
              handleTab={(status) => setStatus(status)}
              isFilterApplied={isNarrowed}
              handleFilterClick={() => setFilterOpen(true)}
            />
          </ListContainer>
        </div>
      </ListWrapper>
      {isFilterOpen && (
        <Stack
          uniqueId="filter"
          role="region"
          aria-label={filterTitle}
          showStack
          header={<DetailsHeader label={filterTitle} />}
          handleOnClose={() => setFilterOpen(false)}
          handleOnDismiss={() => setFilterOpen(false)}
        >
          <Guarded>
            <FilterScreen
              listing={resource}
              criteria={activityFilters[resource]}
              records={records.data}
              handleFilterClose={() => setFilterOpen(false)}
            />
          </Guarded>
        </Stack>
      )}
      <Stack
        uniqueId={list.detailsId}
        role="region"
        aria-label={detailsTitle}
        showStack={hasDetails}
        header={<DetailsHeader label={detailsTitle} />}
        externalCloseAction={details?.isClosing}
        handleOnClose={() => closeDetails(details)}
        handleOnDismiss={() => setDetails(null)}
      >
        {details && openRecord && (
          <Guarded key={`${details.id} ${details.part}`}>
            <Details
              record={openRecord}
              status={statusOf(resource, openRecord) ?? tab.id}
              handleRefresh={() => select(openRecord)}
              handleCancelled={() => {
                setStatus('CANCELLED', true);
                closeDetails(details);
              }}
            />
          </Guarded>
        )}
        {details && !openRecord && <InfoMessage label={t('common.empty')} />}
      </Stack>
    </>
  );
}
