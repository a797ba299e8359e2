/*
 * Checks the grid in which lots are picked for a transaction: ticks, typed quantities, totals,
 * marks, and the dialogs that explain a refusal. Most tests hand their own lots to `openPurchases`
 * or `openLots`, go to the grid and work on its cells. `openOrder` instead starts from an order
 * that exists already, where quantities are only shown. Lots are addressed by row and column, both
 * counted from zero, with the picking cell in column 0.
 */
import { listen, replyWith } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openLots, openWizard } from '../../testing/openWizard.tsx';

const BY_HAND = "I'll select the grants myself";
const NOW = 'Sell shares at market price';

/** Goes to these lots of a sale. */
async function openPurchases(rows: readonly object[], picking = BY_HAND, orderType = NOW) {
  const wizard = await openLots({ shareExercisableDto: rows });
  await wizard.chooseSale(picking, orderType);
  return wizard;
}

const cell = (name: string) => page.getByTestId(`grid-view-${name}`);
/**
 * Label and sum stand in the same cell, which is why the expected texts run together, as in
 * "Total17.125".
 */
const TOTAL = page.getByRole('cell', { name: /^Total/ });
const NEXT = page.getByRole('button', { name: 'Next' });
/**
 * A plain lot without restrictions. `more` is spread last, so it can replace any of these values
 * as well as add to them.
 */
const purchase = (purchaseNumber: number, availableShares: number, more = {}) => ({
  purchaseNumber: String(purchaseNumber),
  purchaseDate: '2024-03-05 00:00:00.0',
  purchasePrice: 12.5,
  availableShares,
  shareProductId: 'ESPP',
  shareOrigin: null,
  grantRestrictionList: [],
  ...more,
});

test('lots are picked one by one or all together, with all or a part of their shares', async () => {
  // The second price is given as text and must look the same as a number: 12.50.
  await openPurchases([purchase(1, 10.125), purchase(2, 1200, { purchasePrice: '12.5' })]);
  await expect.element(cell('body-cell-1-1')).toHaveTextContent('1,200.000');
  await expect.element(cell('body-cell-1-4')).toHaveTextContent('12.50');
  await expect.element(cell('body-cell-0-3')).toHaveTextContent('3/5/2024');
  await expect.element(cell('input-0-0')).toBeDisabled();
  await expect.element(NEXT).toBeDisabled();

  await cell('checkbox-0-0').click();
  await expect.element(cell('input-0-0')).toHaveValue('10.125');
  await cell('checkbox-1-0').click();
  // The tick in the header follows the lots: it is set once both are ticked, and the total is
  // 10.125 + 1,200 = 1,210.125.
  await expect.element(cell('header-checkbox-0-0')).toBeChecked();
  await expect.element(TOTAL).toHaveTextContent('Total1,210.125');

  // Only the second lot changes, so the total becomes 10.125 + 7 = 17.125. A part of a lot still
  // counts as ticked.
  await cell('input-1-0').fill('7');
  await userEvent.tab();
  await expect.element(TOTAL).toHaveTextContent('Total17.125');
  await expect.element(NEXT).toBeEnabled();
  // With all lots ticked the header takes every tick away. A quantity of zero is drawn as an empty
  // field.
  await cell('header-checkbox-0-0').click();
  await expect.element(TOTAL).toHaveTextContent('Total0.000');
  await expect.element(cell('input-1-0')).toHaveValue('');
});

test('lots take the focus, and can be scrolled by keyboard, also before a limit lets them be picked', async () => {
  const { press } = await openPurchases([purchase(1, 10)], BY_HAND, 'Sell if target price is reached today');
  await press('OK');
  // Some browsers would take care of it themselves.
  expect(page.getByRole('table').element().parentElement?.tabIndex).toBe(0);
});

test('a quantity that cannot be sold is told when its field is left, and holds the participant', async () => {
  await openPurchases([purchase(1, 10.125)]);
  await cell('checkbox-0-0').click();
  // 11 is more than the 10.125 available, but nothing is said as long as the field has the focus.
  await cell('input-0-0').fill('11');
  await expect.element(page.getByTestId('modal-container')).not.toBeInTheDocument();
  await userEvent.tab();
  await expect
    .element(page.getByTestId('modal-container'))
    .toHaveTextContent('You can not exceed this maximum number 10.125');
  const ears = listen();
  await page.getByTestId('modal-close').click();
  // Closing the dialog leads back to the wrong field, which now carries the fault as its
  // description.
  await expect
    .poll(ears.focus)
    .toBe(
      'table "Grant details" > textbox "Number of Shares, 3/5/2024" (You can not exceed this maximum number 10.125)',
    );
  // Leaving again without typing tells the fault once more but lets the participant go. The
  // quantity remains wrong, so "Next" stays closed.
  await userEvent.tab();
  await page.getByTestId('modal-close').click();
  await expect.element(cell('input-0-0')).not.toHaveFocus();
  await expect.element(NEXT).toBeDisabled();
});

test('what the company does not buy back cannot be ticked, and the participant is told why', async () => {
  await openPurchases([purchase(1, 10), purchase(2, 20, { shareProductId: 'RSU' })], BY_HAND, 'SELL-BACK');
  // Only whole shares are sold back.
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The header would tick both lots. The first is refused with a message, while the second is
  // ticked all the same.
  await cell('header-checkbox-0-0').click();
  await expect.element(page.getByText(/^The Sell-Back Transaction order type is only/)).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect.element(cell('checkbox-0-0')).not.toBeChecked();
  await expect.element(cell('checkbox-1-0')).toBeChecked();
});

test('a grant that costs more than its shares bring is not ticked, and one that expires soon says so', async () => {
  const grant = { total_column: 40, expire_date: [2030, 3, 5], grantExpiringSoonEnabled: true };
  // At a price of 50.5 the grant at 60 costs more than it brings and is refused. The one at
  // exactly 50.5 is the limit case and can be ticked, which gives the total of 40.
  const { press, chooseSale } = await openLots(
    {
      stockPrice: 50.5,
      grantExercisableDto: [
        { ...grant, grantNumber: 'G1', option_price: 60 },
        { ...grant, grantNumber: 'G2', option_price: 50.5 },
      ],
    },
    'Exercise Stock Option',
    ['Cash', 'Include in my paycheck', 'Sell Shares'],
  );
  await chooseSale(BY_HAND, NOW);
  await cell('checkbox-0-0').click();
  await expect
    .element(page.getByText('All selected grants are underwater at a market price of 50.5.'))
    .toBeVisible();
  await press('OK');
  await cell('checkbox-1-0').click();
  await expect.element(TOTAL).toHaveTextContent('Total40');
  await expect.element(cell('checkbox-0-0')).not.toBeChecked();
  await cell('cell-clock-1-3').click();
  await expect.element(page.getByText('Expiring Soon')).toBeVisible();
});

/** Opens an order that takes 12 shares of the first of two lots. */
const openOrder = (productIdentifier: string) =>
  openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=30512689', 'everything', (phone) => {
    // The order takes 12 of the 20 shares of the first lot and nothing of the second. The answer
    // is set in the callback because the wizard asks for the order as it opens.
    const shareExercisableDto = [
      purchase(1, 20, { shareExerciseQuantity: 12, shareSelectedEnabled: true }),
      purchase(2, 0),
    ];
    const order = { productIdentifier, sharesRequired: null, shareExercisableDto };
    phone.answer('GET /transaction/order/', replyWith(order));
  });

test('an open order shows what it takes of each lot, and takes nothing else', async () => {
  await openOrder('SELLSHARES');
  // The total is what the order takes, 12, and not the 20 that are available.
  await expect.element(TOTAL).toHaveTextContent('Total12');
  await expect.element(cell('cell-1-0').last()).toHaveTextContent('0');
  await expect.element(cell('checkbox-0-0')).not.toBeInTheDocument();
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await expect.element(NEXT).toBeEnabled();
});

test('an open transfer shows its shares as a sale does', async () => {
  await openOrder('TRANSFERSHARES');
  // The name of a row is made of its cells: quantity, product, date and price. The quantity is
  // plain text here, so it is part of the name.
  await expect
    .element(page.getByRole('row', { name: /ESPP/ }).first())
    .toHaveAccessibleName('12 ESPP 3/5/2024 12.50');
});

test('restricted lots are closed, and say why', async () => {
  // The date comes as year, month and day, with months counted from one: [2024, 3, 5] is shown as
  // 03/05/2024.
  const restriction = { restrictionType: 2795, startDate: [2024, 3, 5], restrictionReason: null };
  const { chooseSale } = await openLots({
    grantView2Attributes: [{ computedAttributesInfo: { ALLOWDISQISO: 'true' } }],
    shareExercisableDto: [
      purchase(1, 10, { grantRestrictionList: [restriction] }),
      purchase(2, 20, { shareProductLevelBlockEnabled: true }),
      purchase(3, 30, { disqualifiedDispositionFlag: 'common.status.disqualifying' }),
    ],
  });
  await chooseSale(BY_HAND, NOW);
  await expect.element(cell('checkbox-0-0')).toBeDisabled();
  // The three lots are marked in the same column but for different reasons, so each mark must open
  // its own explanation. Each dialog is closed before the next mark is tapped.
  await cell('cell-restriction-0-3').click();
  await expect.element(page.getByText('Restriction Start Date')).toBeVisible();
  await expect.element(page.getByText('03/05/2024')).toBeVisible();
  await page.getByTestId('modal-close').click();
  await cell('cell-restriction-1-3').click();
  await expect.element(page.getByText(/You are currently blocked from Performing/)).toBeVisible();
  await page.getByTestId('modal-close').click();
  await cell('cell-restriction-2-3').click();
  await expect.element(page.getByText(/does not permit Disqualifying Dispositions/)).toBeVisible();
});

test('"Leave As Is" leaves the picked lots as they were', async () => {
  const { press } = await openPurchases([purchase(1, 10), purchase(2, 20)]);
  await cell('checkbox-0-0').click();
  await press('Next');
  await press('Back');
  // The lots were already left with "Next", so a new tick first asks. "Leave As Is" drops it, and
  // the same tick asks again afterwards.
  await cell('checkbox-1-0').click();
  await press('Leave As Is');
  await expect.element(cell('checkbox-1-0')).not.toBeChecked();
  await cell('checkbox-1-0').click();
  await press('Make the Change');
  await expect.element(cell('checkbox-1-0')).toBeChecked();
  // Agreeing adds the second lot and leaves the first with its 10 shares.
  await expect.element(cell('input-0-0')).toHaveValue('10');
});

test('of thousands of lots only those near the view are drawn, and all count', async () => {
  await openPurchases(
    Array.from({ length: 5_000 }, (_, index) => purchase(index, 1)),
    'Sell all exercisable',
  );
  // 5,000 lots of one share each: the total comes from all of them, however few are drawn.
  await expect.element(TOTAL).toHaveTextContent('Total5,000.000');
  await expect.element(cell('header-checkbox-0-0')).toBeChecked();
  await expect.element(cell('header-checkbox-0-0')).toBeDisabled();
  // Counts the ticks of rows only; the one in the header has a test id that starts differently.
  const rows = () => document.querySelectorAll('[data-testid^="grid-view-checkbox"]').length;
  expect(rows()).toBe(13);
  // Scrolls the element around the table 192,000 pixels down. Row 4003 must then be drawn, and the
  // count stays small only if the rows left behind are taken away.
  document.querySelector('table')?.parentElement?.scrollTo(0, 48 * 4_000);
  await expect.element(cell('checkbox-4003-0')).toBeVisible();
  expect(rows()).toBeLessThan(20);
});
