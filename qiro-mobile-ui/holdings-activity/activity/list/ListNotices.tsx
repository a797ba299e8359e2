import { NotificationContainer } from '@zek/responsive-common-ui';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#core/state.ts';

interface ListNoticesProps {
  /** The record whose details are open. */
  openId: string | undefined;
  isListed: (id: string) => boolean;
}

/**
 * The notices on show. While details are open, those of other records wait: they would seem to be about the open one.
 */
export function ListNotices({ openId, isListed }: ListNoticesProps) {
  const notices = useAppSelector((state) => state.notifications);
  const cancellations = useAppSelector((state) => Object.values(state.cancellations).flat(), shallowEqual);
  const isOfRecord = (id: string) => isListed(id) || cancellations.some(({ reference }) => reference === id);
  const shown = notices.filter(
    ({ id }) => openId === undefined || String(id) === openId || !isOfRecord(String(id)),
  );
  return <NotificationContainer notifications={shown} style={{ zIndex: 1000 }} />;
}
