import { isRecord } from '@zek/responsive-common-ui/host';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openWizard } from '../../testing/openWizard.tsx';

const LOTS = 'POST /participant-action/grant-share-exercises';
const BY_HAND = "I'll select the grants myself";

type Participant = Parameters<typeof openWizard>[1];
type Rows = readonly object[];

/** Goes to the lots of a sale; `change` says what the service offers. */
async function openLots(
  mode: string,
  orderType: string,
  { participant, change = (rows) => rows }: { participant?: Participant; change?: (rows: Rows) => Rows } = {},
) {
  const wizard = await openWizard('/', participant, (phone) => {
    phone.answer(LOTS, async (request, respond) => {
      const { status, payload } = await respond(request);
      if (!isRecord(payload)) throw new Error('There are no lots');
      const rows = payload.shareExercisableDto as Rows;
      return { status, payload: { ...payload, shareExercisableDto: change(rows) } };
    });
  });
  const { pick, press, select } = wizard;
  await pick('Start a transaction');
  await pick('Sell Shares');
  await press('Next');
  await press('I Agree');
  await pick('Check');
  await press('Next');
  await select('How do you want to pick which grants to sell?', mode);
  await select('Do you want to sell now or set a limit?', orderType);
  return wizard;
}

const cell = (name: string) => page.getByTestId(`grid-view-${name}`);
const TOTAL = page.getByRole('cell', { name: /^Total/ });
const NEXT = page.getByRole('button', { name: 'Next' });
const purchase = (purchaseNumber: number, availableShares: number, more = {}) => ({
  purchaseNumber: String(purchaseNumber),
  purchaseDate: '2024-03-05 00:00:00.0',
  purchasePrice: 1234.5,
  availableShares,
  shareProductId: 'ESPP',
  shareOrigin: null,
  grantRestrictionList: [],
  ...more,
});

test('lots are picked one by one or all together, with all or a part of their shares', async () => {
  await openLots(BY_HAND, 'Sell shares at market price', {
    change: () => [purchase(1, 10.125), purchase(2, 1200)],
  });
  await expect.element(cell('body-cell-1-1')).toHaveTextContent('1,200.000');
  await expect.element(cell('body-cell-0-3')).toHaveTextContent('3/5/2024');
  await expect.element(cell('input-0-0')).toBeDisabled();
  await expect.element(NEXT).toBeDisabled();

  await cell('checkbox-0-0').click();
  await expect.element(cell('input-0-0')).toHaveValue('10.125');
  await cell('checkbox-1-0').click();
  await expect.element(cell('header-checkbox-0-0')).toBeChecked();
  await expect.element(TOTAL).toHaveTextContent('Total1,210.125');

  await cell('input-1-0').fill('7');
  await userEvent.tab();
  await expect.element(TOTAL).toHaveTextContent('Total17.125');
  await expect.element(NEXT).toBeEnabled();
  await cell('header-checkbox-0-0').click();
  await expect.element(TOTAL).toHaveTextContent('Total0.000');
  await expect.element(cell('input-1-0')).toHaveValue('');
});

test('a quantity that cannot be sold is told when its field is left, and holds the participant', async () => {
  await openLots(BY_HAND, 'Sell shares at market price', { change: () => [purchase(1, 10.125)] });
  await cell('checkbox-0-0').click();
  await cell('input-0-0').fill('11');
  await expect.element(page.getByTestId('modal-container')).not.toBeInTheDocument();
  await userEvent.tab();
  await expect
    .element(page.getByTestId('modal-container'))
    .toHaveTextContent('You can not exceed this maximum number 10.125');
  await page.getByTestId('modal-close').click();
  await expect.element(cell('input-0-0')).toHaveAttribute('aria-invalid', 'true');
  await expect.element(NEXT).toBeDisabled();
});

test('what the company does not buy back cannot be ticked, and the participant is told why', async () => {
  await openLots(BY_HAND, 'SELL-BACK', {
    change: () => [purchase(1, 10), purchase(2, 20, { shareProductId: 'RSU' })],
  });
  // Only whole shares are sold back.
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await cell('header-checkbox-0-0').click();
  await expect.element(page.getByText(/^The Sell-Back Transaction order type is only/)).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect.element(cell('checkbox-0-0')).not.toBeChecked();
  await expect.element(cell('checkbox-1-0')).toBeChecked();
});

test('restricted lots are closed, and say why', async () => {
  const restriction = { restrictionType: 2795, startDate: [2024, 3, 5], restrictionReason: null };
  await openLots(BY_HAND, 'Sell shares at market price', {
    change: () => [
      purchase(1, 10, { grantRestrictionList: [restriction] }),
      purchase(2, 20, { shareProductLevelBlockEnabled: true }),
    ],
  });
  await expect.element(cell('checkbox-0-0')).toBeDisabled();
  await cell('cell-restriction-0-3').click();
  await expect.element(page.getByText('Restriction Start Date')).toBeVisible();
  await expect.element(page.getByText('03/05/2024')).toBeVisible();
  await page.getByTestId('modal-close').click();
  await cell('cell-restriction-1-3').click();
  await expect.element(page.getByText(/You are currently blocked from Performing/)).toBeVisible();
});

test('"Leave As Is" leaves the picked lots as they were', async () => {
  const { press } = await openLots(BY_HAND, 'Sell shares at market price', {
    change: () => [purchase(1, 10), purchase(2, 20)],
  });
  await cell('checkbox-0-0').click();
  await press('Next');
  await press('Back');
  await cell('checkbox-1-0').click();
  await press('Leave As Is');
  await expect.element(cell('checkbox-1-0')).not.toBeChecked();
  await cell('checkbox-1-0').click();
  await press('Make the Change');
  await expect.element(cell('checkbox-1-0')).toBeChecked();
  await expect.element(cell('input-0-0')).toHaveValue('10');
});

test('of thousands of lots only those near the view are drawn, and all count', async () => {
  await openLots('Sell all exercisable', 'Sell shares at market price', {
    change: () => Array.from({ length: 5_000 }, (_, index) => purchase(index, 1)),
  });
  await expect.element(TOTAL).toHaveTextContent('Total5,000.000');
  await expect.element(cell('header-checkbox-0-0')).toBeChecked();
  await expect.element(cell('header-checkbox-0-0')).toBeDisabled();
  const rows = () => document.querySelectorAll('[data-testid^="grid-view-checkbox"]').length;
  expect(rows()).toBe(13);
  document.querySelector('table')?.parentElement?.scrollTo(0, 48 * 4_000);
  await expect.element(cell('checkbox-4003-0')).toBeVisible();
  expect(rows()).toBeLessThan(20);
});
