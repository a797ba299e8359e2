import { expect, test } from 'vitest';
import { reply, standIn } from '../../testing/standIns.ts';
import { ACTIVITY_TYPE } from '../activity/activityTypes.ts';
import { fetchResource } from '../requests/fetchResource.ts';
import { invalidateResource } from '../requests/resourceActions.ts';
import { AWARD_RESOURCES } from '../requests/resources.ts';
import { mobileStore } from './mobileStore.ts';
import { updateEsppSessionVariable, updateEsppSessionVariableInputValue } from './sessionVariables.ts';
import { dismissNotification, showNotification, updateActivityViewDetailsId } from './uiActions.ts';

function start() {
  mobileStore.clearStore();
  return { ...standIn(), ...mobileStore.getStore() };
}

test.each([
  { planTypes: ['esop'], paths: ['/order/grant-order/a%3D%3D'] },
  { planTypes: ['espp'], paths: ['/activities/share-order-summary/a%3D%3D'] },
  { planTypes: ['pca'], paths: [] },
  { planTypes: ['sar', 'sar'], paths: ['/order/grant-order/a%3D%3D', '/order/grant-order/a%3D%3D'] },
])('opening an order of plan $planTypes asks for its totals at $paths', async ({ planTypes, paths }) => {
  const { answer, dispatch, requests } = start();
  const payload = planTypes.map((planType) => ({ referenceNumberEncrypted: 'a==', planType }));
  answer('/activities/all', reply(payload));
  await dispatch(fetchResource('ORDERS'));
  dispatch(updateActivityViewDetailsId({ key: 'a==', type: ACTIVITY_TYPE.ORDERS }));
  expect(requests.slice(1).map(({ path }) => path)).toEqual(paths);
});

test('the actions of all awards are asked for once the last of the six lists is there', async () => {
  const { answer, dispatch, requests } = start();
  const award = (product: string) => reply([{ id: product, product }]);
  for (const path of ['restricted', 'options', 'SAR', 'performance', 'restricted-cash', 'performance-cash']) {
    answer(`/grants/${path}`, award(path));
  }
  answer('/grants/SAR', reply('no', 500));
  const actionsRequests = () => requests.filter(({ path }) => path === '/actions/grants/summary');

  await Promise.all(Object.values(AWARD_RESOURCES).map((key) => dispatch(fetchResource(key))));
  expect(actionsRequests()).toEqual([]);

  answer('/grants/SAR', award('SAR'));
  await dispatch(fetchResource('AWARDS_SAR'));
  dispatch(invalidateResource('AWARDS_ACTIONS'));
  const body = {
    actionsRequests: [
      'restricted',
      'options',
      'SAR',
      'restricted-cash',
      'performance',
      'performance-cash',
    ].map((product) => ({ holdingId: product, productType: product })),
  };
  expect(actionsRequests()).toMatchObject([{ body }, { body }]);
});

test('the store keeps what a wizard is told and the notices on show', () => {
  const { dispatch, getState } = start();
  dispatch(updateEsppSessionVariable({ varName: 'carryForward', varValue: true }));
  dispatch(updateEsppSessionVariableInputValue({ varName: 'emailAddress', varValue: 'a@b.c' }));
  expect(getState().wizard.espp.sessionVariables).toMatchObject({
    carryForward: true,
    emailAddress: { value: 'a@b.c', isDirty: true, isValid: true },
    percentAnnualBase: { value: '', isDirty: false, isValid: true },
  });

  const notice = { type: 'error', title: 'No', text: '', onClick: () => {} } as const;
  for (const id of ['a', 'b', 'a']) dispatch(showNotification({ id, ...notice }));
  dispatch(dismissNotification('a'));
  expect(getState().core.notifications.map(({ id }) => id)).toEqual(['b']);
});
