/*
 * Opens the whole wizard in a browser as each of the two releases and checks where they differ:
 * analytics, a prefilled product, a wizard that is switched off, and the hint on a closed Next.
 * Every table row holds a release and what is expected of it. The release lives in the shared
 * `line`, so startLine has to run before openWizard, and each test sets the current one again when
 * it ends.
 */
import { reply } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from './line.ts';
import { openWizard } from './testing/openWizard.tsx';

/** Opens the wizard as a release, and chooses to sell shares. */
async function chooseSale(release: typeof current) {
  startLine(release);
  // Registered before the wizard opens, so that a step that fails further on cannot leave the
  // earlier release in place for the next test.
  onTestFinished(() => startLine(current));
  const wizard = await openWizard();
  await wizard.pick('Start a transaction');
  await wizard.pick('Sell Shares');
  return wizard;
}

const form = { formName: 'zek transactions' };
/**
 * With "leave as is" this gives "modify settings overlay step one button click - leave as is", the
 * button's label in lower case.
 */
const change = (answer: string) => `modify settings overlay step one button click - ${answer}`;

// `next` is the whole record that the first Next has to send, `changes` are the records for the
// two answers in the order they are given, and `mark` is the data-unique attribute of the option.
test.each([
  {
    name: 'current',
    release: current,
    next: {
      trackEvent: 'step 1: complete',
      event: 'formTracking',
      details: {
        'app.formMilestone': 'step 1: complete',
        'app.formName': 'zek transactions',
        'app.productDetails': 'sell shares',
        'app.transactionType': 'start a transaction',
      },
    },
    changes: [],
    mark: '/TransactionWizard/userpreferenceview/sellshares/infoicon',
  },
  {
    name: 'earlier',
    release: earlier,
    next: {
      event: 'formTracking',
      formDetails: { ...form, formMilestone: 'start a transaction - sell shares' },
    },
    changes: ['leave as is', 'make the change'].map((answer) => ({
      event: 'formTracking',
      formDetails: { ...form, formMilestone: change(answer) },
    })),
    mark: null,
  },
])('the $name release tells the phone app and the data collector of choices in its own way', async (line) => {
  const { phone, pick, press } = await chooseSale(line.release);
  const sale = page.getByRole('radio', { name: 'Sell Shares', exact: true });
  await expect.element(sale).toBeVisible();
  // getAttribute gives null for an attribute that is absent, so the earlier row demands that there
  // is no mark at all.
  expect(sale.element().getAttribute('data-unique')).toBe(line.mark);
  await press('Next');
  // Comparing the whole list also proves that nothing else was told before or with this step.
  expect(phone.analytics).toEqual([line.next]);

  await press('I Agree');
  await press('Back');
  // Emptied in place, because the phone goes on recording into this same array.
  phone.analytics.length = 0;
  await pick('Transfer Shares');
  await press('Leave As Is');
  // The first answer left the sale as it was, so the same choice has to raise the question a
  // second time.
  await pick('Transfer Shares');
  await press('Make the Change');
  // The releases keep the milestone under different keys, so the records are searched as text
  // instead of by a field.
  const told = phone.analytics.filter((event) => JSON.stringify(event).includes('modify settings'));
  expect(told).toEqual(line.changes);
});

test.each([
  { name: 'current', release: current, product: '', entries: 1 },
  { name: 'earlier', release: earlier, product: 'ESOP', entries: 0 },
])('the $name release takes "$product" for what the phone app says of options', async (line) => {
  startLine(line.release);
  onTestFinished(() => startLine(current));
  const { pick, reopen } = await openWizard(
    '/pref?FlowIdentifier=Prefilled&productType=GRANT_OPTIONS',
    'everything',
    // Nobody waits for the quotes.
    (phone) => phone.hold('/stock-indexes'),
  );
  await pick('Start a transaction');
  // A function and not a list, so that each poll reads the page afresh.
  const chosen = () =>
    page
      .getByRole('radio', { checked: true })
      .elements()
      .map((radio) => radio.getAttribute('value'));
  // An empty product is filtered out, which leaves "real" alone; the earlier row expects "real"
  // and "ESOP".
  await expect.poll(chosen).toEqual(['real', line.product].filter(Boolean));
  await pick('Model a transaction');
  // Changing to a model also drops the product that was filled in, in both releases.
  await expect.poll(chosen).toEqual(['model']);

  // The spy still calls the real pushState. It starts only here, so entries made by the choices
  // above are not counted.
  const addEntry = vi.spyOn(window.history, 'pushState');
  onTestFinished(() => addEntry.mockRestore());
  await reopen('/start');
  expect(addEntry).toHaveBeenCalledTimes(line.entries);
});

test.each([
  { name: 'current', release: current, steps: 0, isContactClosed: false },
  { name: 'earlier', release: earlier, steps: 1, isContactClosed: true },
])('where the company has switched the wizard off, the $name release closes what it does', async (line) => {
  startLine(line.release);
  onTestFinished(() => startLine(current));
  // The answer is set before the wizard opens, because the settings are asked for during the
  // start.
  await openWizard('/', 'everything', (phone) => {
    phone.answer('/company-cct-settings', reply([{ sofCode: '4831' }]));
  });
  await expect.element(page.getByText('Transaction on mobile is currently unavailable')).toBeVisible();
  // The notice shows in both releases; the question of the first step stays beside it only in the
  // earlier one.
  await expect.poll(() => page.getByText(/real or model a transaction/).elements()).toHaveLength(line.steps);
  const contact = page.getByRole('button', { name: 'KOL Financial Services' });
  await expect.element(contact).toBeVisible();
  // An inert ancestor closes the button while it stays visible, so the test looks upwards from the
  // button instead of asking whether it is disabled.
  expect(contact.element().closest('[inert]') !== null).toBe(line.isContactClosed);
});

test.each([
  { name: 'current', release: current, hints: 0 },
  { name: 'earlier', release: earlier, hints: 1 },
])('a closed Next of the $name release says which choice it waits for, or not', async (line) => {
  startLine(line.release);
  onTestFinished(() => startLine(current));
  const { begin } = await openWizard();
  await begin('Exercise Stock Option');
  await expect.element(page.getByRole('radio', { name: 'Shares', exact: true })).toBeVisible();
  const next = page.getByRole('button', { name: 'Next', exact: true });
  await expect.element(next).toBeDisabled();
  // Forced, because the pointer has to reach a button that is disabled.
  await next.hover({ force: true });
  const hint = page.getByText('Please choose the Proceed Method.');
  await expect.poll(() => hint.elements()).toHaveLength(line.hints);
});
