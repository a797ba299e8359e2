import { participants } from '@zek/dev/services';
import { reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';
import { standInWithEuros } from '#testing/standInWithEuros.ts';

/**
 * The match on the end of the test id lets one selector serve the listings of awards and of shares
 * alike. It skips the first child of each container and returns the lines of all rows together, so
 * a test picks a row by position.
 */
const ROW_LINES = '[data-testid$=-listing-renderer-container] > :not(:first-child)';

/** An award with the amounts of every type; the services send -1 for what is not known yet. */
const award = {
  id: 'G1',
  grantDate: [2024, 1, 5],
  expirationDate: [2034, 1, 5],
  planID: 'P7',
  planCode: 'Long-term plan',
  status: 'ACTION_REQUESTED',
  settlementType: '1283',
  grantType: '1284',
  grantPrice: 12.5,
  currencyCode: 'USD',
  todayValue: 100,
  sharesPending: 4,
  sharesAvailable: 5000,
  sharesHeld: 60,

  awardsUnitsGranted: 1200,
  awardsUnitsPrice: 1234.5,
  awardsUnitsVested: -1,
  awardsUnitsUnvested: 300,
  awardsUnitsCancelled: 0,

  optionsGranted: 2000,
  optionsVested: 1500,
  optionsCancelled: 10,
  optionsExercised: 20,
  optionsPendingExecution: 30,
  pendingExercisable: 40,
  optionsOutstanding: 50,
  holdingPeriodEndDate: [2026, 2, 3],

  sarsGranted: 2001,
  sarsVested: 1501,
  sarsCancelled: 11,
  sarsExercised: 21,
  sarsPendingExecution: 31,
  sarsExercisable: 41,
  sarsOutstanding: 51,

  amountGranted: 1000,
  amountVested: -1,
  amountUnvested: 300,
  amountCancelled: 0,
  amountPending: 40,
  amountDelivered: 50,
  currentTargetAmount: 2000,
  amountAttained: 60,
  amountUnattained: 70,

  unitsGranted: 9000,
  unitsCurrentTarget: 8000,
  unitsPrice: 45.678,
  unitsAttained: 1,
  unitsUnattained: 2,
  unitsVested: 3,
  unitsUnvested: 4,
  unitsCancelled: 5,
};

/**
 * Each entry of the details holds a label, the text for G1 and the text for G0, which lacks the
 * value. The order must be that of the fields in the type's tables. A missing value reads as its
 * field's draw decides: N/A, 0 or nothing. The -1 of an amount reads TBD in both places. Rows of
 * cash awards keep the granted currency while the details convert: 1000 in the row of AWARDS_RC
 * becomes 1,250.00 in its details.
 */
const types = [
  {
    listing: 'AWARDS_RSA',
    arrow: 'arrow-rsa-view-details',
    row: ['ID: G1', 'Granted: 1200', 'Vested: TBD', 'Unvested: 300'],
    details: [
      ['Plan Code', 'Long-term plan', ''],
      ['Status', 'Action Requested', ''],
      ['Plan ID', 'P7', ''],
      ['Settlement Type', 'Cash', 'N/A'],
      ['Awards/Units Granted', '1,200', 'N/A'],
      ['Awards/Units Price (USD)', '1,234.50', '0'],
      ['Awards/Units Vested', 'TBD', 'N/A'],
      ['Awards/Units Unvested', '300', '0'],
      ['Awards/Units Cancelled', '0', '0'],
      ['Shares Pending', '4', '0'],
      ['Shares Available', '5,000', '0'],
    ],
  },
  {
    listing: 'AWARDS_OPTIONS',
    arrow: 'arrow-esop-view-details',
    row: ['Grant ID: G1', 'Expiration Date: 1/5/2034', 'Granted: 2000', 'Exercisable: 40'],
    details: [
      ['Expiration Date', '1/5/2034', 'N/A'],
      ['Grant Type', 'Sell To Cover', 'N/A'],
      ['Plan ID', 'P7', ''],
      ['Grant Status', 'Action Requested', ''],
      ['Grant Price (USD)', '12.50', '0'],
      ['Options Granted', '2,000', '0'],
      ['Options Vested', '1,500', '0'],
      ['Options Cancelled', '10', 'N/A'],
      ['Options Exercised', '20', '0'],
      ['Options Pending Execution', '30', '0'],
      ['Options Exercisable', '40', '0'],
      ['Options Outstanding', '50', '0'],
      ['Shares Held', '60', '0'],
      ['Holding Period End Date', '2/3/2026', ''],
    ],
  },
  {
    listing: 'AWARDS_SAR',
    arrow: 'arrow-sar-view-details',
    row: ['Grant ID: G1', 'Expiration Date: 1/5/2034', 'SARs Granted: 2001', 'SARs Exercisable: 41'],
    details: [
      ['Expiration Date', '1/5/2034', 'N/A'],
      ['Grant Type', 'Sell To Cover', 'N/A'],
      ['Plan ID', 'P7', ''],
      ['Grant Status', 'Action Requested', ''],
      ['Grant Price (USD)', '12.500000', 'N/A'],
      ['SARs Granted', '2,001', '0'],
      ['SARs Vested', '1,501', '0'],
      ['SARs Cancelled', '11', 'N/A'],
      ['SARs Exercised', '21', '0'],
      ['SARs Pending Execution', '31', '0'],
      ['SARs Exercisable', '41', '0'],
      ['SARs Outstanding', '51', '0'],
      ['Shares Held', '60', '0'],
    ],
  },
  {
    listing: 'AWARDS_RC',
    arrow: 'arrow-rc-view-details',
    row: ['ID: G1', 'Grant Status: ACTION_REQUESTED', 'Amount Granted: 1000', 'Amount Vested: TBD'],
    details: [
      ['Plan Code', 'Long-term plan', ''],
      ['Status', 'Action Requested', ''],
      ['Plan ID', 'P7', ''],
      ['Granted In', 'USD', ''],
      ['Amount Granted In (EUR)', '1,250.00', 'N/A'],
      ['Amount Vested (EUR)', 'TBD', 'N/A'],
      ['Amount Unvested (EUR)', '375.00', 'N/A'],
      ['Amount Cancelled (EUR)', '0.00', 'N/A'],
      ['Amount Pending (EUR)', '50.00', 'N/A'],
      ['Amount Delivered (EUR)', '62.50', 'N/A'],
    ],
  },
  {
    listing: 'AWARDS_PSA',
    arrow: 'arrow-psa-view-details',
    row: [
      'ID: G1',
      'Current Target Awards/Units: 8000',
      'Awards/Units Attained: 1',
      'Awards/Units Unvested: 4',
    ],
    details: [
      ['Plan Code', 'Long-term plan', ''],
      ['Status', 'Action Requested', ''],
      ['Plan ID', 'P7', ''],
      ['Original Target Award', '9,000', 'N/A'],
      ['Current Target Awards/Units Granted', '8,000', 'N/A'],
      ['Awards/Units Price (USD)', '45.68', 'N/A'],
      ['Awards/Units Attained', '1', 'N/A'],
      ['Awards/Units Unattained', '2', 'N/A'],
      ['Awards/Units Vested', '3', 'N/A'],
      ['Awards/Units Unvested', '4', 'N/A'],
      ['Awards/Units Cancelled', '5', 'N/A'],
      ['Shares Pending', '4', '0'],
      ['Shares Available', '5,000', '0'],
    ],
  },
  {
    listing: 'AWARDS_PC',
    arrow: 'arrow-pc-view-details',
    row: ['ID: G1', 'Current Target Amount: 2,000.00', 'Amount Attained: 60.00', 'Amount Unattained: 70.00'],
    details: [
      ['Plan Code', 'Long-term plan', ''],
      ['Grant Status', 'Action Requested', ''],
      ['Plan ID', 'P7', ''],
      ['Granted In', 'USD', ''],
      ['Original Target Amount Granted (EUR)', '1,250.00', 'N/A'],
      ['Current Target Amount (EUR)', '2,500.00', 'N/A'],
      ['Amount Attained (EUR)', '75.00', 'N/A'],
      ['Amount Unattained (EUR)', '87.50', 'N/A'],
      ['Amount Vested (EUR)', 'TBD', 'N/A'],
      ['Amount Unvested (EUR)', '375.00', 'N/A'],
      ['Amount Cancelled (EUR)', '0.00', 'N/A'],
      ['Amount Pending (EUR)', '50.00', 'N/A'],
      ['Amount Delivered (EUR)', '62.50', 'N/A'],
    ],
  },
];

// The answer puts G0 first, yet G1 with the later grant date is expected at the top, so the
// listing must not simply keep the order it receives. Amounts convert at 1.25: today's value of
// 100 reads 125.00, and an attained 60 reads 75.00. Fields with a price per unit stay in USD.
test.each(types)('$listing shows an award, in euros where amounts convert', async (type) => {
  standInWithEuros().answer('/grants/', reply([{ id: 'G0', grantDate: [2023, 1, 5] }, award]));

  // Waiting for the first arrow matters because the lines are read once, right after it, without a
  // retry.
  await openApp(`/holdings/awards/${type.listing}`);
  const arrows = page.getByTestId(type.arrow);
  await expect.element(arrows.first()).toBeVisible();
  const row = [...type.row, "Today's Value @62.50 (EUR): 125.00"];
  const lines = textsOf(ROW_LINES);
  expect(lines.slice(0, row.length)).toEqual(row);
  expect(lines.at(-1)).toBe("Today's Value @62.50 (EUR): 0");

  // The first arrow belongs to G1, the top row. Its plan ID P7 shows that the details have arrived
  // before labels and values are compared.
  await arrows.first().click();
  await expect.element(page.getByText('P7')).toBeVisible();
  expect(textsOf('dt')).toEqual(type.details.map(([label]) => label));
  expect(textsOf('dd')).toEqual(type.details.map(([, value]) => value));

  // An award of which the services know next to nothing.
  window.location.hash = `/holdings/awards/${type.listing}/G0`;
  // G0 has no plan ID, so the disappearance of P7 tells that the details of G1 are gone. The
  // values are then polled, as they may still be loading.
  await expect.element(page.getByText('P7')).not.toBeInTheDocument();
  await expect.poll(() => textsOf('dd')).toEqual(type.details.map(([, , missing]) => missing));
});

// The link is given in one direction only: grant 1 names grant 2, while grant 2 names none. Both
// must still carry the icon, and the unrelated G3 must not, which makes two icons for three
// grants.
test('both of two connected option grants are marked', async () => {
  const link = { grantDate: [2024, 1, 5], hasRestrictions: false };
  const grants = [
    { ...link, id: 1, linkId: 2 },
    { ...link, id: 2, linkId: null },
    { ...link, id: 'G3' },
  ];
  standIn().answer('/grants/options', reply(grants));
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  await expect.element(page.getByAltText('chain icon').first()).toBeVisible();
  expect(page.getByAltText('chain icon').elements()).toHaveLength(2);
});

test.each(['awards/AWARDS_RSA', 'shares/SHARES_AWARDS', 'shares/SHARES_ESPP'])(
  'huge and negative amounts of %s stay inside a small screen',
  async (route) => {
    // The width of 320 pixels goes with the limit of 304 below, which leaves 16 pixels free at the
    // right edge.
    await page.viewport(320, 568);
    standIn(participants.extreme());
    await openApp(`/holdings/${route}`);
    await expect.element(page.getByTestId('kebab-menu-record').first()).toBeVisible();
    // Takes the right edge of the widest match, rounded to whole pixels, so 304.4 still passes as
    // 304. Without a match Math.max gives -Infinity, which would pass any limit; that is why a
    // visible element is awaited before each measurement.
    const farthestEdge = (lines: string) =>
      Math.max(
        ...Array.from(document.querySelectorAll(lines), (line) =>
          Math.round(line.getBoundingClientRect().right),
        ),
      );
    await expect.poll(() => farthestEdge(ROW_LINES)).toBeLessThanOrEqual(304);
    await page.getByAltText('arrow right').last().click();
    await expect.element(page.getByRole('definition').first()).toBeVisible();
    await expect.poll(() => farthestEdge('dl > div')).toBeLessThanOrEqual(304);
    // The size of the page outlives a test, so the small one is given up again at the end.
    await page.viewport(390, 844);
  },
);
