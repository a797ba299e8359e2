import { lruMemoize } from 'reselect';
import type { Award } from '../../../core/requests/replies/index.ts';
import type { MobileStoreState } from '../../../core/store/mobileStore.ts';

const findConnectedIds = lruMemoize((options: readonly Award[]) =>
  options.flatMap(({ id, linkId }) => (typeof linkId === 'string' ? [id, linkId] : [])),
);

/** The ids of the option grants that are connected with another one, also where the filter hides it. */
export const selectConnectedIds = ({ holdings }: MobileStoreState) =>
  findConnectedIds(holdings.awards.options.fetch.data);
