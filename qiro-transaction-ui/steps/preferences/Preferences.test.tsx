/*
 * Walks through the first step in a browser, from the choice of a mode to the agreement and past
 * it. Most cases start with chooseSale, which stops right after Next, when the identity check or
 * the agreement is due. The phone's answers are replaced or held to reach the moments in between:
 * an unknown identifier, a refused check, a step left too early, and products closed after they
 * were chosen. What counts is the choice that remains, the address, and which dialog is open.
 */
import { reply } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openWizard } from '../../testing/openWizard.tsx';

/**
 * Names one request for answers, holds and counts alike, so these have to share the same spelling.
 */
const IDENTITY = 'GET /participants/cat-reporting/identifier/available';
/**
 * A locator searches anew on each use, so it can be declared before the page exists and still tell
 * when the option has gone.
 */
const sale = page.getByRole('radio', { name: 'Sell Shares', exact: true });

/**
 * What prepare sets up has to be in place before the wizard opens, since it asks for its data at
 * once.
 */
async function chooseSale(prepare?: Parameters<typeof openWizard>[2], mode = 'Start a transaction') {
  const wizard = await openWizard('/', 'everything', prepare);
  await wizard.pick(mode);
  await wizard.pick('Sell Shares');
  await wizard.press('Next');
  return wizard;
}

test('the cross of the agreement keeps what was chosen, and "I Don\'t Agree" clears it', async () => {
  const { phone, press } = await chooseSale();
  const cross = page.getByRole('button', { name: 'close' });
  // On its picture, and beside it.
  for (const place of [8, -8]) {
    // Emptied in each round, so the exact match below counts the events of this one click.
    phone.analytics.length = 0;
    // Positions count from the button's upper left corner: 8 lies within it, while -8 lies outside
    // and has to close the dialog as well.
    await cross.click({ position: { x: place, y: place } });
    await expect.element(sale).toBeChecked();
    expect(phone.analytics).toMatchObject([{ trackEvent: expect.stringContaining('close x') }]);
    // Opens the agreement again, for the second place and then for the button that declines.
    await press('Next');
  }
  await press("I Don't Agree");
  await expect.element(sale).not.toBeInTheDocument();
  expect(window.location.hash).toBe('#/');
});

test('a link in the agreement opens in the phone app, and the order stays', async () => {
  const { phone, pick, press } = await openWizard();
  await pick('Start a transaction');
  await pick('Exercise Stock Option');
  await press('Next');
  await page.getByRole('link', { name: 'More about taxes' }).click();
  const value = { url: 'https://www.aldermoor.example/taxes', external_browser: false };
  // The exact list shows that the link sent one message and nothing else.
  expect(phone.messages).toEqual([{ appName: 'transactionUI', action: 'url', value }]);
  await press("I Don't Agree");
});

// Both answers put a question before the agreement, and cancelling it has to keep the chosen sale.
test.each([
  ['is not known', false],
  ['may be known', { identifier: null }],
])('who %s says so before the agreement, or stays', async (_, answer) => {
  const { press } = await chooseSale((phone) => phone.answer(IDENTITY, reply(answer)));
  await press('Cancel');
  await expect.element(sale).toBeChecked();
  await expect.element(page.getByText('Order Agreement')).not.toBeInTheDocument();
});

test('a new identifier is sent under a spinner that lies over all else, and leads to the agreement', async () => {
  const { phone, press } = await chooseSale((services) => services.answer(IDENTITY, reply(false)));
  // Holding the request keeps the spinner up long enough to be examined.
  const release = phone.hold('PUT /participants/cat-reporting/identifier');
  const choose = async (list: string, option: string) => {
    await page.getByRole('combobox', { name: list }).click();
    await page.getByRole('option', { name: option }).click();
  };
  await choose('Select Your Identifier', 'Passport Number');
  await page.getByLabelText('Passport Number', { exact: true }).fill('C01X00T47');
  await choose('Country of Issuance', 'GERMANY');
  await page.getByTestId('btn-next').click();
  await press('Submit');
  const spinner = page.getByAltText('spinner');
  await expect.element(spinner).toBeVisible();
  // An element can count as visible while it is covered. Asking for the topmost element at the
  // centre of the window proves that nothing lies over the spinner.
  expect(document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2)).toBe(spinner.element());
  release();
  // The step behind has a Next of its own, so the search is kept to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await expect.element(page.getByText('Order Agreement')).toBeVisible();
});

test('nobody goes on where the identity check is refused, until Refresh has found it', async () => {
  // Does nothing until the callback below puts in the function that withdraws the refusal.
  let recover = () => {};
  const { press } = await chooseSale((phone) => {
    recover = phone.answer(IDENTITY, reply(null, 500));
  });
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  expect(window.location.hash).toBe('#/');
  recover();
  await press('Refresh');
  await press('I Agree');
  await expect.element(page.getByText('How would you like to receive proceeds?')).toBeVisible();
});

test('who leaves the step while the identity is checked is not asked to agree elsewhere', async () => {
  const { phone, pick, press } = await chooseSale();
  await press('I Agree');
  await press('Back');
  // Held after the first pass, so that one goes through and just the second check waits.
  const release = phone.hold(IDENTITY);
  await press('Next');
  // The check has to be under way before the step is left, or the case would prove nothing.
  await expect.poll(() => phone.requestsTo(IDENTITY)).toHaveLength(2);
  window.location.hash = '/details';
  await expect.element(page.getByText('Step 2 of 4')).toBeInTheDocument();
  release();
  // An agreement opened by the late answer would cover this option, so being able to choose it
  // shows that none came.
  await pick('Check');
  await expect.element(page.getByRole('radio', { name: 'Check' })).toBeChecked();
});

test('where all was closed meanwhile, nothing can be gone on with or transacted', async () => {
  const { phone, pick, press } = await chooseSale(undefined, 'Model a transaction');
  await press('I Agree');
  // Takes the usual answer and switches off each product in each mode; everything else stays as
  // the phone would send it.
  phone.answer('/user-preferences', (request, respond) => {
    const answer = respond(request) as { status: number; payload: { userPreferencesDto: Mode[] } };
    for (const { eligibleProducts } of answer.payload.userPreferencesDto)
      for (const product of eligibleProducts) product.productEnabled = false;
    return answer;
  });
  await press('Back');
  await expect.element(sale).toBeDisabled();
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();

  await pick('Start a transaction');
  await press('Make the Change');
  await expect.element(page.getByText('No transactable equity awards')).toBeVisible();
  await press('OK');
  await expect.element(page.getByText('What do you want to do?')).not.toBeInTheDocument();
});

/**
 * Just the part of the answer that the case above changes.
 */
interface Mode {
  eligibleProducts: { productEnabled: boolean }[];
}
