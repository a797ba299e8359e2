/*
 * Opens the app at the address that each link function makes, and waits until the first request
 * below the record's path carries the encoded id. The id has to come through link, address and
 * request unchanged.
 */
import { standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import {
  getEsppWizardLinkByCompositeKey,
  getEsppWizardLinkById,
  getOgcWizardLink,
  getTaxWizardLink,
} from '#core/wizards/wizardLinks.ts';
import { openApp } from '#testing/openApp.tsx';

/**
 * Has a slash and something that looks like an escape: encoded once it is "a%2Fb%252Fc", while one
 * decoding too many would make "a/b/c" of it.
 */
const ID = 'a/b%2Fc';
const DAY = '2030-03-05';
const period = { planId: ID, offeringPeriodId: 1, purchaseDate: DAY };

test.each([
  [getOgcWizardLink(ID), '/agreements/grants/'],
  [getTaxWizardLink(ID, DAY), '/election/tax-election/'],
  [getEsppWizardLinkById(ID), '/shares/'],
  [getEsppWizardLinkByCompositeKey(period), '/espp/plan-configs/'],
])('the wizard at %s asks for the record that its address names', async (address, path) => {
  const { requestsTo } = standIn();
  await openApp(address);
  await expect.poll(() => requestsTo(path)[0]?.path).toContain(path + encodeURIComponent(ID));
});
