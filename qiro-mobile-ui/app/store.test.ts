/*
 * Sends actions to the app's real store and reads the state back, first for wizard answers, then
 * for notices, and last after clearing.
 */
import { expect, test } from 'vitest';
import { dismissNotification, notify } from '#core/notifications/notifications.ts';
import { answerWizard } from '#core/wizards/wizardAnswers.ts';
import { mobileStore } from './store.ts';

test('the store keeps what a wizard is told and the notices on show, until it is cleared', () => {
  const { dispatch, getState } = mobileStore.getStore();
  dispatch(answerWizard({ visit: 1, wizard: '/wizard/espp/byId/1', answers: { a: 1, b: 2 } }));
  // The same visit and wizard, so the answers merge: `b` goes from 2 to 3 and `a` stays.
  dispatch(answerWizard({ visit: 1, wizard: '/wizard/espp/byId/1', answers: { b: 3 } }));
  expect(getState().wizardAnswers.answers).toEqual({ a: 1, b: 3 });
  // Nothing of one visit ever shows in another.
  dispatch(answerWizard({ visit: 2, wizard: '/wizard/espp/byId/1', answers: { c: 4 } }));
  expect(getState().wizardAnswers.answers).toEqual({ c: 4 });

  // The id "a" is told twice, yet one dismissal leaves nothing of it.
  for (const id of ['a', 'b', 'a']) dispatch(notify({ id, type: 'error', title: 'No', text: '' }));
  dispatch(dismissNotification('a'));
  expect(getState().notifications.map(({ id }) => id)).toEqual(['b']);

  mobileStore.clearStore();
  // Asks for the store again, as the next user of it would after clearing.
  expect(mobileStore.getStore().getState()).toMatchObject({ notifications: [], resources: {} });
});
