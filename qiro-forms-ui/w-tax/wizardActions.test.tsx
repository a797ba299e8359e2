/*
 * Drives the forms page in a browser and checks when objections show and when a form is submitted.
 * The phone object plays the services: a test sets replies with answer, keeps one back with hold
 * until it calls the returned release, and looks up the requests made with requestsTo. Effects
 * arrive some time after a tap, so a test polls for them before it asserts that something did not
 * happen.
 */
import { reply } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openFormsPage, press } from '../testing/openFormsPage.tsx';
import { arrived, fillInW9, heading, openW9, US_NUMBER } from '../testing/taxForms.tsx';

test('the first step says what is missing when its button cannot be pressed yet', async () => {
  const { phone, messages } = await openFormsPage('/form/W9');
  await page.getByTestId('trigger-validation-button').click();
  const empty = 'Field cannot be empty';
  const unconfirmed = 'You need to confirm your Address to continue.';
  // The comparison includes the order, so a field added to or moved within the first step changes
  // this list.
  await expect
    .poll(messages)
    .toEqual(['This field is not valid.', empty, empty, empty, unconfirmed, empty, empty, empty]);
  await expect.element(page.getByText('This field is not valid.')).toBeInViewport();
  await expect.element(page.getByRole('textbox', { name: '* Date of birth' })).toHaveFocus();
  // What is left out is found without the services. The check comes last, when the messages and
  // the focus have already shown that the click took effect.
  expect(phone.requestsTo('/w-tax-form/validation')).toEqual([]);
});

test('the first step hears only what the services object to its own fields', async () => {
  const { phone, tap, messages } = await openW9();
  const ofTaxStatus = { fieldName: 'taxpayerId', message: 'validation.tin_ssn.mandatory' };
  phone.answer(
    '/validation',
    reply([ofTaxStatus, { fieldName: 'mailingAddress.city', message: 'No such city' }]),
  );
  // Of the two objections only the one to the city belongs to this step; passesServices filters
  // out the other, and the city alone keeps the wizard here.
  await tap('Continue');
  await expect.poll(messages).toEqual(['No such city']);
  // With only the tax id objected to, nothing is left after the filter, so the step counts as
  // passed.
  phone.answer('/validation', reply([ofTaxStatus]));
  await tap('Continue');
  await expect.element(heading('Substitute Form')).toBeVisible();
  expect(messages()).toEqual([]);
});

test('an objection at the end leads back to its field, or stands by itself where there is none', async () => {
  const { phone, tap, messages, enter } = await fillInW9();
  phone.answer(
    '/validation',
    reply([
      { fieldName: 'taxpayerId', message: 'validation.tin.invalid' },
      { fieldName: 'accountNumber', message: 'Closed: please call us' },
    ]),
  );
  // On the last step no objection is filtered out, and the first in the reply, the one to
  // taxpayerId, decides which step is shown.
  await tap('Submit');
  await expect.element(heading('Substitute Form')).toBeVisible();
  await expect
    .poll(messages)
    .toEqual(['Closed: please call us', 'The taxpayer identification number is not valid.']);
  // Typing a new number replaces the services' objection to the old one with the page's own rule,
  // while the objection without a field stays.
  await enter(US_NUMBER, '987654321');
  expect(messages()).toEqual(['Closed: please call us', 'SSN is not valid']);
  expect(phone.requestsTo('PUT')).toEqual([]);
});

// Each case names what the participant does while the save is pending, and does it.
test.each([
  ['stays', async () => {}],
  [
    'has gone back to the menu',
    async () => {
      press(page.getByRole('button', { name: 'Back' }));
      await expect.element(page.getByRole('heading', { name: 'Forms' })).toBeVisible();
    },
  ],
  [
    'has gone on to another form',
    async () => {
      window.location.hash = '/form/ach';
      await expect.element(page.getByRole('heading', { name: 'ACH Transfer Form' })).toBeVisible();
    },
  ],
])(
  'a save that fails while the participant %s leaves the form signed, to be submitted again',
  async (_, go) => {
    // Keeps the expected error out of the output and counts it. The count below also tells when
    // the failure has been handled.
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { phone, tap } = await fillInW9();
    // Read anew for each request, so setting it to false later lets the second save through.
    let isFailing = true;
    phone.answer('PUT', (request, respond) =>
      isFailing ? { status: 503, payload: null } : respond(request),
    );
    // The order matters: the save must be under way before the participant moves, and may fail
    // only afterwards.
    const release = phone.hold('PUT');
    await tap('Submit');
    await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);
    await go();
    release();
    await expect.poll(() => log.mock.calls).toHaveLength(1);
    if (window.location.hash === '#/form/ach') {
      // Another form has nothing to do with it; the menu leads back.
      window.location.hash = '/form/domestic';
      await expect.element(page.getByRole('textbox', { name: 'Home Phone' })).toBeVisible();
      await page.getByTestId('back-to-menu-btn').click();
    }
    await tap('Refresh');
    await expect.element(heading('Certification instructions')).toBeVisible();
    isFailing = false;
    await tap('Submit');
    await arrived();
    // Equal requests show that the failure lost nothing of what is sent, so the form did not have
    // to be signed again.
    const [first, second] = phone.requestsTo('PUT');
    expect(second).toEqual(first);
  },
);

test('a participant who leaves while the services check the form submits nothing', async () => {
  const { phone, tap } = await fillInW9();
  const release = phone.hold('/validation');
  await tap('Submit');
  // leaveStep asks the services on the first step and again on the last, so the second request is
  // the one from Submit, now held back.
  await expect.poll(() => phone.requestsTo('/validation')).toHaveLength(2);
  window.location.hash = '/';
  await expect.element(page.getByRole('button', { name: 'Close' })).toBeVisible();
  // The reply arrives once the form is no longer open, and isOpen in passesServices then keeps
  // leaveStep from handing the form over.
  release();
  // Its request comes after any that the reply could have caused.
  await tap('Close');
  expect(phone.requestsTo('PUT')).toEqual([]);
});
