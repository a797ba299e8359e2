/*
 * Puts one activity list together from its description and its fetched records. The status tab is
 * worked out from the records, the tab and the filter then narrow them to the rows shown, and a
 * tapped row goes through select, which may open its details in a sliding panel. The open record
 * is looked up in the full records, not the narrowed ones, so it stays open when a reload moves it
 * to another tab. Cancelling leads back the other way: it switches the tab and closes the panel.
 */
import { ListWrapper, Stack } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/resources';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { retryCompanySettings } from '#core/company/retryCompanySettings.ts';
import { Guarded } from '#core/errors/Guarded.tsx';
import { useFilteredRecords } from '#core/filters/useFilter.ts';
import { DisclosuresRow } from '#core/lists/DisclosuresRow.tsx';
import { EmptyList } from '#core/lists/EmptyList.tsx';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { ListContainer } from '#core/lists/ListContainer.tsx';
import { ListFailure } from '#core/lists/ListFailure.tsx';
import { resources } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { focusPage } from '#core/transitions/pageFocus.ts';
import { reportRecordClick } from '../activityAnalytics.ts';
import { ActivityHeader } from './ActivityHeader.tsx';
import styles from './ActivityListScreen.module.css';
import { ActivityRow, ActivityRowPreloader } from './ActivityRow.tsx';
import type { ActivityList } from './activityList.ts';
import { DetailsHeader } from './DetailsHeader.tsx';
import { FilterPanel } from './FilterPanel.tsx';
import { ListNotices } from './ListNotices.tsx';
import { useOpenDetails } from './useOpenDetails.ts';
import { statusOf, useStatusTab } from './useStatusTab.ts';

interface ActivityListScreenProps<Row extends object> {
  list: ActivityList<Row>;
  /**
   * The data array is compared by identity: a different array counts as a newly loaded list and
   * may move the tab. It must therefore keep its reference for as long as nothing was loaded.
   */
  records: FetchState<readonly Row[]>;
  /** Asks again after a failure. */
  handleOnError: () => void;
  /** Asks for what the details of the chosen record need. Where it returns false, they don't open. */
  handleSelect?: (record: Row) => unknown;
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
  const [tab, chooseTab] = useStatusTab(list, records.data);
  const [shownRecords, isNarrowed] = useFilteredRecords(
    resource,
    activityFilters[resource],
    records.data,
    tab.id,
  );
  const { details, openRecord, isListed, openDetails, closeDetails, dismissDetails } = useOpenDetails(
    list,
    records.data,
  );
  const [isFilterOpen, setFilterOpen] = useState(false);
  const [showsDisclosures, setShowsDisclosures] = useState(false);

  // Asked once, by the first render, and kept, so a later change of the answer does not affect
  // this visit.
  const [isLoadedAhead] = useState(() => resources.isLoadedAhead(resource));
  // Before the screen is painted: it would show the failure of the last visit for a moment.
  const retry = useEffectEvent(() => {
    // A failure from loading ahead belongs to this visit and stays on show with its Refresh. Any
    // other failure found on mounting is left from before, so the list is requested again.
    if (records.error && !isLoadedAhead) handleOnError();
    dispatch(retryCompanySettings());
  });
  // Runs on mounting and not when the records change; otherwise a list that keeps failing would be
  // requested over and over.
  useLayoutEffect(() => retry(), []);

  const listReference = useRef<HTMLDivElement>(null);
  // A boolean, so that the effect below ignores changes within the details, such as the start of
  // closing, and cleans up only when they are gone.
  const hasDetails = details !== null;
  useEffect(() => {
    if (!hasDetails) return;
    // A cancelled record has left the list, and with it the row that had the focus: give it to the page.
    return () => {
      // When the whole screen goes away the reference is already empty, and the focus is left
      // alone.
      if (listReference.current) focusPage(listReference.current);
    };
  }, [hasDetails]);

  function select(record: Row) {
    // Exactly one of the two reports can run. A choice that handleSelect refuses is thus still
    // reported by lists that report first, but not by the others.
    if (list.reportsClickFirst) reportRecordClick(type, tab.displayName);
    // Only a strict false refuses. Without a handler the result is undefined, and a promise is not
    // awaited; in both cases the details open at once.
    if (handleSelect?.(record) === false) return;
    openDetails(record);
    if (!list.reportsClickFirst) reportRecordClick(type, tab.displayName);
  }

  const detailsTitle = t.code(list.detailsTitle);
  // Without a name of its own for this tab, the empty message joins the tab's name and the general
  // one, as in "Open Orders".
  const shortName = list.recordsNames?.[tab.id];
  // The panel number is the Stack's key: a record chosen while the last one slides away gets a new
  // panel, and the old one's dismissal no longer matches. The key on Guarded changes with id and
  // part, so another record mounts its details afresh.
  return (
    <>
      {list.showsNotifications && <ListNotices openId={details?.id} isListed={isListed} />}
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
              handleTab={chooseTab}
              isFilterApplied={isNarrowed}
              handleFilterClick={() => setFilterOpen(true)}
            />
          </ListContainer>
        </div>
      </ListWrapper>
      {isFilterOpen && (
        <FilterPanel listing={resource} records={records.data} onClose={() => setFilterOpen(false)} />
      )}
      <Stack
        key={details?.panel}
        uniqueId={list.detailsId}
        role="region"
        aria-label={detailsTitle}
        showStack={hasDetails}
        header={<DetailsHeader label={detailsTitle} />}
        externalCloseAction={details?.isClosing}
        handleOnClose={closeDetails}
        handleOnDismiss={dismissDetails}
      >
        {details && openRecord && (
          <Guarded key={`${details.id} ${details.part}`}>
            <Details
              record={openRecord}
              status={statusOf(resource, openRecord) ?? tab.id}
              handleRefresh={() => select(openRecord)}
              handleCancelled={() => {
                // Kept, because the cancellation brings a reloaded list. Without isKept its
                // arrival would search again and could jump to an earlier tab that has records.
                chooseTab('CANCELLED', { isKept: true });
                // Only starts the slide; the details stay drawn until the panel reports its
                // dismissal.
                closeDetails();
              }}
            />
          </Guarded>
        )}
        {details && !openRecord && <InfoMessage label={t('common.empty')} />}
      </Stack>
    </>
  );
}
