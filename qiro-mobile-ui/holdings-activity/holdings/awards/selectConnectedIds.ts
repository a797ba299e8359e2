import { createSelector } from '@reduxjs/toolkit';
import { resources } from '#core/resources.ts';
import type { MobileState } from '#core/state.ts';

/** The ids of the option grants that are connected with another one, also where the filter hides it. */
export const selectConnectedIds = createSelector(
  (state: MobileState) => resources.select(state, 'AWARDS_OPTIONS').data,
  (options) => options.flatMap(({ id, linkId }) => (linkId ? [String(id), linkId] : [])),
);
