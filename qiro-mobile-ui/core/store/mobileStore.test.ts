/*
 * Runs the real store from dispatch to state: wizard variables and notices are written, read back
 * and then cleared. The store is shared by the whole module, so clearing it at the end also leaves
 * none of this state for a test that follows.
 */
import { expect, test } from 'vitest';
import {
  updateEsppSessionVariable,
  updateEsppSessionVariableInputValue,
} from '#core/wizards/sessionVariables.ts';
import { mobileStore } from './mobileStore.ts';
import { dismissNotification, notify } from './notifications.ts';

test('the store keeps what a wizard is told and the notices on show, until it is cleared', () => {
  const { dispatch, getState } = mobileStore.getStore();
  dispatch(updateEsppSessionVariable({ varName: 'carryForward', varValue: true }));
  dispatch(updateEsppSessionVariableInputValue({ varName: 'emailAddress', varValue: 'a@b.c' }));
  expect(getState().wizardSessions.espp).toMatchObject({
    carryForward: true,
    emailAddress: { value: 'a@b.c', isDirty: true, isValid: true },
    percentAnnualBase: { value: '', isDirty: false, isValid: true },
  });

  // The id a comes twice, so one dismissal must leave no notice with that id.
  for (const id of ['a', 'b', 'a']) dispatch(notify({ id, type: 'error', title: 'No', text: '' }));
  dispatch(dismissNotification('a'));
  expect(getState().notifications.map(({ id }) => id)).toEqual(['b']);

  mobileStore.clearStore();
  // The store is asked for again because clearing replaces it; the `getState` taken at the top
  // still reads the old one.
  expect(mobileStore.getStore().getState()).toMatchObject({ notifications: [], resources: {} });
});
