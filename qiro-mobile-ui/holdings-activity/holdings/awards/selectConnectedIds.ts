import { createSelector } from '@reduxjs/toolkit';
import type { MobileStoreState } from '#core/store/mobileStore.ts';
import { resources } from '#core/store/resources.ts';

/** The ids of the option grants that are connected with another one, also where the filter hides it. */
export const selectConnectedIds = createSelector(
  (state: MobileStoreState) => resources.select(state, 'AWARDS_OPTIONS').data,
  (options) => options.flatMap(({ id, linkId }) => (linkId ? [String(id), linkId] : [])),
);
