/*
 * Checks how the lists of countries are read, by fetching them into a real store from prepared
 * replies and selecting the result.
 */
import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { createFormsStore } from '../formsStore.ts';
import { resources } from './resources.ts';

test('a country without a name is none to choose', async () => {
  // ' INDIA' loses its blank; null and ' ' both come down to the empty text, which is dropped.
  standIn().answer('/countries/CDB', reply([{ name: ' INDIA' }, { name: null }, { name: ' ' }]));
  const { dispatch, getState } = createFormsStore('W9');
  await dispatch(resources.fetch('countries', { category: 'CDB' }));
  expect(resources.select(getState(), 'countries', { category: 'CDB' }).data).toEqual(['INDIA']);
});

test('a list without any country counts as a failure', async () => {
  const phone = standIn();
  phone.answer('/countries/CDB', reply([]));
  // This group has an id but no name, so the filter removes it and the empty list throws.
  phone.answer('/country-currency-groups', reply([{ country: { countryId: 75 } }]));
  const { dispatch, getState } = createFormsStore('W9');
  await dispatch(resources.fetch('countries', { category: 'CDB' }));
  await dispatch(resources.fetch('countryCurrency'));
  expect(resources.select(getState(), 'countries', { category: 'CDB' }).error).not.toBeNull();
  expect(resources.select(getState(), 'countryCurrency').error).not.toBeNull();
});
