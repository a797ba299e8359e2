import type { ServiceReply } from '@zek/dev/services';
import { reply, sayAsPhone, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { fieldsIn } from '#testing/fieldsIn.ts';
import { openApp } from '#testing/openApp.tsx';

/**
 * Dates are arrays of year, month and day with months counted from 1. There is no
 * `environmentCode`, which is why the method of election reads "N/A".
 */
const election = {
  planId: 'P1',
  offeringPeriodId: 7,
  purchaseDate: [2024, 3, 5],
  electionDate: [2023, 12, 1],
  entryDate: [2023, 12, 1],
  electionMade: 'common.sharedistribution',
  eventType: 'activity.espp.eventype.distribution',
  electionStatus: 'Open',
  grantNumber: 'G1',
};
/**
 * Meets both conditions for sales: it is completed and has a reference number.
 */
const sold = { ...election, electionStatus: 'Complete', referenceNumber: 'R1' };
const details = { ...election, enrollCarryForward: true, distributionMethod: 1435 };
const transaction = { transactionType: 'ZEDUZEDIR', referenceNumber: '501', executionPrice: 1234.5 };

/** Opens the list with these elections in it. */
async function openElections(...elections: object[]) {
  const standIns = standIn();
  standIns.answer('/espp-election', reply(elections));
  standIns.answer('/view-espp-election', reply([details]));
  await openApp('/activity/espp-elections');
  // A function, so that each call sees the requests made up to then. The list's own request is not
  // among them, which lets the tests count requests for details and sales alone.
  const asked = () =>
    standIns.requests.filter(({ method, path }) => method === 'POST' && path.startsWith('/activities'));
  return { ...standIns, asked };
}

const row = (index = 0) => page.getByTestId('item-wrapper').nth(index);
/**
 * Reads the screen anew at each call, as `expect.poll` needs.
 */
const fields = () => fieldsIn('stack-content');

test('an open election shows its details and can be changed in the wizard', async () => {
  const { asked, messages, analytics } = await openElections(election);
  await expect.element(row().getByText('N/A')).toBeVisible();
  await row().click();

  const modify = page.getByRole('button', { name: 'Modify Elections' });
  await expect.element(modify).toBeVisible();
  expect(fields()).toEqual([
    ['Event Type', 'ESPP Distribution'],
    ['Purchase Date', '3/5/2024'],
    ['Date of Election', '12/1/2023'],
    ['Method of Election', 'N/A'],
    ['Election Made', 'Share Distribution'],
    ['Contribution Election', 'N/A'],
    ['Share Distribution', 'Electronic Share Transfer'],
    ['Cash Distribution', 'N/A'],
    ['Carry Forward', 'Yes'],
    ['Form Used', 'Electronic Share Transfer'],
  ]);
  // `Date.UTC` counts months from 0, so the 3 for March in the record is a 2 here.
  expect(asked().map(({ body }) => body)).toEqual([
    { planId: 'P1', offeringPeriodId: 7, purchaseDate: Date.UTC(2024, 2, 5) },
  ]);

  await modify.click();
  expect(messages).toEqual([
    { appName: 'mobileUI', action: 'openModal', value: '/wizard/espp/byCompositeKey/P1/7/2024-03-05/start' },
  ]);
  // The first entry comes from tapping the row, the second from the button.
  expect(analytics).toMatchObject([
    { trackEvent: 'click on operations under open' },
    { trackEvent: 'click on modify elections button' },
  ]);
});

test('a contribution says nothing about the distribution', async () => {
  await openElections({ ...election, eventType: 'activity.espp.eventype.contribution' });
  await row().click();
  await expect.poll(fields).toHaveLength(7);
});

test('only a completed election with a reference number offers the sales that followed', async () => {
  const { asked, answer } = await openElections(
    sold,
    { ...sold, referenceNumber: '' },
    { ...election, referenceNumber: 'R2' },
  );
  // Of these two only 501 may show; 502, of type SALE, has to stay out of the dialog.
  answer('/order-by-grant', reply([transaction, { transactionType: 'SALE', referenceNumber: '502' }]));
  await page.getByRole('button', { name: 'Completed' }).click();
  await row().click();
  await page.getByTestId('view-transactions-button').click();
  const dialog = page.getByRole('dialog', { name: 'View Transactions' });
  // Waiting for the drawn price first makes sure the records are there before the absence of 502
  // is checked.
  await expect.element(dialog.getByText('1,234.50')).toBeVisible();
  expect(dialog.getByText('502').elements()).toHaveLength(0);
  expect(asked().at(-1)?.body).toEqual({ grantId: 'G1' });

  await page.getByTestId('modal-header-close-button').click();
  await page.getByTestId('header-backbutton').click();
  await row(1).click();
  // The ten fields show that loading is over; only then does a missing button mean anything.
  await expect.poll(fields).toHaveLength(10);
  await expect.element(page.getByTestId('view-transactions-button')).not.toBeInTheDocument();
  await page.getByTestId('header-backbutton').click();
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await row().click();
  await expect.element(page.getByRole('button', { name: 'Modify Elections' })).toBeVisible();
  // Details and sales for the first election, then details alone for each of the other two.
  expect(asked()).toHaveLength(4);
});

test('when a wizard has closed, the chosen election is asked for again, and nothing before one is chosen', async () => {
  const { asked, answer } = await openElections(election);
  // The list must be on screen before the message is sent, or nothing would be listening yet.
  await expect.element(row()).toBeVisible();
  sayAsPhone('refetchData');
  await row().click();
  await expect.poll(fields).toHaveLength(10);
  // The one request comes from the tap, so the earlier message asked for nothing.
  expect(asked()).toHaveLength(1);

  // Two records now come back, each drawn with its own ten fields, hence the twenty below. "No"
  // can only come from the new answer.
  answer('/view-espp-election', reply([{ ...details, enrollCarryForward: false }, details]));
  sayAsPhone('refetchData');
  await expect.poll(fields).toHaveLength(20);
  expect(fields()).toContainEqual(['Carry Forward', 'No']);
});

test('details that fail can be asked for again', async () => {
  const { answer } = await openElections(election);
  answer('/view-espp-election', reply('down', 500));
  await row().click();
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  // The error screen replaces the panel, so no field remains.
  expect(fields()).toEqual([]);

  answer('/view-espp-election', reply([details]));
  await refresh.click();
  await expect.poll(fields).toHaveLength(10);
});

test('a late reply does not show under the election that was opened meanwhile', async () => {
  const { answer } = await openElections(election, { ...election, planId: 'P2' });
  // Holds back each reply under its plan, so the test decides the order in which they arrive.
  const replies: Record<string, (reply: ServiceReply) => void> = {};
  answer('/view-espp-election', ({ body }) => {
    const { planId } = JSON.parse(String(body));
    return new Promise((resolve) => {
      replies[planId] = resolve;
    });
  });
  const release = (planId: string, distributionMethod: number) =>
    replies[planId]?.({ status: 200, payload: [{ ...details, distributionMethod }] });

  await row().click();
  await page.getByTestId('header-backbutton').click();
  await row(1).click();
  // The election now open is answered first and the one left behind last. If the late reply were
  // shown, the share distribution would follow 1437 instead of 1435.
  release('P2', 1435);
  release('P1', 1437);
  await expect.poll(fields).toContainEqual(['Share Distribution', 'Electronic Share Transfer']);
});

test('a list that failed is asked for again when the participant comes back to it', async () => {
  // Does without `openElections`, because here the list itself has to fail.
  const { answer } = standIn();
  answer('/espp-election', reply('down', 500));
  await openApp('/activity/espp-elections');
  await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();

  answer('/espp-election', reply([election]));
  // Leaves for another list and waits until it shows, so that the return opens the elections
  // afresh. Refresh is never tapped.
  window.location.hash = '/activity/orders';
  await expect.element(page.getByText('Cancelled/Expired')).toBeVisible();
  window.location.hash = '/activity/espp-elections';
  await expect.element(row().getByText('Share Distribution')).toBeVisible();
});
