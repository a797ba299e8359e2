/*
 * Tests when a transfer form may be saved and what the participant sees when it may not. The cases
 * follow the path of a submission: the rules of the fields, the authorization, the check by the
 * services, then the save. A stop at one stage must keep the later requests from going out, which
 * the tests prove by counting POST and PUT requests. Held replies let them act in the middle of a
 * load, a check or a save.
 */
import { reply } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openFormsPage, press, withStored } from '../testing/openFormsPage.tsx';

const loader = page.getByTestId('loader-spinner');
const arrived = () => expect.element(page.getByText('Form has been submitted successfully.')).toBeVisible();

test('a form that nobody has filled in says at once what is missing, and goes nowhere', async () => {
  const { phone, tap, messages } = await openFormsPage('/form/ach');
  await tap('Next');
  // The empty phone and the empty email each report the same missing contact, hence the repeated
  // message. The authorization is not mentioned, because it is looked at only once the fields
  // pass.
  await expect
    .poll(messages)
    .toEqual([
      'A phone number or email address must be provided.',
      'A phone number or email address must be provided.',
      'The ABA number you entered is not valid, please check with your bank.',
      'Your Account Number must be provided.',
      'An account type must be selected.',
    ]);
  // This field lies in a section that starts closed. Its error has opened the section.
  await expect.element(page.getByRole('textbox', { name: 'Account Number' })).toBeVisible();
  // The focus goes to the first failing field in the order of the screen.
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveFocus();
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toBeInViewport();
  expect(phone.requestsTo('POST')).toEqual([]);
});

// An account type or a currency that is not on offer counts as empty, so the message is the one
// for a missing choice. The name in the second row really is missing.
test.each([
  ['ach', 'checkInformation', { accountType: 'MONEY MARKET' }, 'An account type must be selected.'],
  [
    'international',
    'bankAccount',
    { beneficiaryName: null },
    'Please enter your name as it appears on the account.',
  ],
  [
    'international',
    'wireInstruction',
    { currency: { code: 'FRF', name: 'French Franc' } },
    'Please select a currency to transfer.',
  ],
] as const)('what is wrong on file comes into view: %s %s %j', async (form, section, stored, message) => {
  const { phone, authorize, tap, messages } = await openFormsPage(
    `/form/${form}`,
    'everything',
    withStored(section, stored),
  );
  await authorize();
  await tap('Next');
  await expect.poll(messages).toEqual([message]);
  await expect.element(page.getByText(message)).toBeInViewport();
  expect(phone.requestsTo('POST')).toEqual([]);
});

test('a transfer that is not authorized is not even checked', async () => {
  const { phone, tap, messages, authorize } = await openFormsPage('/form/ach', 'everything');
  await tap('Next');
  // The stored fields pass their rules, so this is the only message left.
  await expect.poll(messages).toEqual(['Please authorize the transfer of proceeds']);
  await expect.element(page.getByText('Please authorize the transfer of proceeds')).toBeInViewport();
  await expect.element(page.getByRole('checkbox', { name: /^I hereby authorize/ })).toHaveFocus();
  expect(phone.requestsTo('POST')).toEqual([]);
  await authorize();
  // Ticking the box takes the message away by itself, without another tap on Next.
  expect(messages()).toEqual([]);
});

test('what the services object to stands at its field, or above the authorization', async () => {
  const { phone, authorize, tap, messages } = await openFormsPage('/form/ach', 'everything');
  // Four kinds of objection: one for a field of this form, one for a field it does not have, with
  // a text key as its message, one without a message, and a bare string. The key comes out as a
  // readable text, and the missing message as "Validation Error".
  const objections = [
    { fieldName: 'checkInformation.accountNumber', message: 'Closed: please ask your bank' },
    { fieldName: 'destination.settlementDate', message: 'validation.birthdate.invalid' },
    { fieldName: 'elsewhere' },
    'Please call us',
  ];
  phone.answer('/validation', reply(objections));
  await authorize();
  await tap('Next');
  await expect
    .poll(messages)
    .toEqual([
      'Closed: please ask your bank',
      'This field is not valid.',
      'Validation Error',
      'Please call us',
    ]);
  // The message must also be tied to the field as its description, so that a screen reader reads
  // it out.
  await expect
    .element(page.getByRole('textbox', { name: 'Account Number' }))
    .toHaveAccessibleDescription(/Closed: please ask your bank/);

  // A new check with another objection: the four earlier messages must not linger beside it.
  phone.answer('/validation', reply([{ fieldName: 'contactInfo.phone', message: 'Nobody answers there' }]));
  await tap('Next');
  await expect.poll(messages).toEqual(['Nobody answers there']);
  expect(phone.requestsTo('PUT')).toEqual([]);
});

// A reply with status 200 counts as a failed save too if its body is a page of HTML or null.
test.each([
  { what: 'is refused', status: 500, payload: { rejected: '99887766' } },
  { what: 'ends with a page of HTML', status: 200, payload: '<html>99887766</html>' },
  { what: 'ends with nothing', status: 200, payload: null },
])('a save that $what keeps what was typed, and logs none of it', async ({ status, payload }) => {
  // Keeps the expected error out of the test output and records it for the last assertion.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { phone, fill, openSection, authorize, tap, savedBody } = await openFormsPage(
    '/form/ach',
    'everything',
  );
  await openSection('Bank and Checking Account Information');
  await fill({ 'Account Number': '99887766' });
  await authorize();
  let isFailing = true;
  // The flag is read at each request, so the same handler refuses the first save and lets the
  // later one through.
  phone.answer('PUT', (request, respond) => (isFailing ? { status, payload } : respond(request)));
  await tap('Next');
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // Behind the panel there is nothing to submit.
  await tap('Next');
  await tap('Refresh');
  // Refresh brings back the form with the number as typed, not the one on file.
  await expect.element(page.getByRole('textbox', { name: 'Account Number' })).toHaveValue('99887766');
  // Neither the tap behind the panel nor the refresh has sent another save.
  expect(phone.requestsTo('PUT')).toHaveLength(1);

  isFailing = false;
  await tap('Next');
  await arrived();
  expect(savedBody().checkInformation.accountNumber).toBe('99887766');
  // The storages are spread into plain objects so that their entries are written out. The account
  // number may be in neither of them, nor in the logged calls.
  expect(JSON.stringify([log.mock.calls, { ...localStorage }, { ...sessionStorage }])).not.toContain(
    '99887766',
  );
});

test('two taps on Next check and save once', async () => {
  const { phone, authorize } = await openFormsPage('/form/ach', 'everything');
  await authorize();
  const next = page.getByRole('button', { name: 'Next' });
  // Keeps the save open, so that the third press falls into it. The second one comes right after
  // the first.
  const release = phone.hold('PUT');
  press(next);
  press(next);
  await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);
  press(next);
  release();
  await arrived();
  expect(phone.requestsTo('/validation')).toHaveLength(1);
  expect(phone.requestsTo('PUT')).toHaveLength(1);
});

test('whoever leaves while the services check the form has nothing saved', async () => {
  const { phone, authorize } = await openFormsPage('/form/ach', 'everything');
  await authorize();
  // Keeps the check unanswered until the participant has gone back to the menu.
  const release = phone.hold('/validation');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect.element(loader).toBeVisible();
  press(page.getByTestId('back-to-menu-btn'));
  // The services now agree, but the form is no longer open, and that alone must prevent the save.
  release();
  await expect.element(page.getByTestId('btn-open-ach_transfer_form')).toBeVisible();
  await page.getByTestId('btn-open-ach_transfer_form').click();
  // Waits until the form has loaded again, which gives a late save time to show up before the
  // count.
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue('201-555-0143');
  expect(phone.requestsTo('PUT')).toEqual([]);
});

test('a save that fails leads nobody back who has begun the form anew since', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { phone, authorize } = await openFormsPage('/form/ach', 'everything');
  await authorize();
  phone.answer('PUT', reply(null, 503));
  const release = phone.hold('PUT');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);
  // Leaves the form while its save is held, then opens it anew. The old save fails only after
  // that.
  window.location.hash = '/';
  await page.getByTestId('btn-open-ach_transfer_form').click();
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toBeVisible();
  release();
  // The logged error shows that the failure has been dealt with. Only then does it mean something
  // that the new form is still there and its way back works.
  await expect.poll(() => log.mock.calls).toHaveLength(1);
  await page.getByTestId('back-to-menu-btn').click();
  await expect.element(page.getByTestId('btn-open-ach_transfer_form')).toBeVisible();
});

test('a form that is still loading cannot be submitted, nor one that did not come', async () => {
  // Starts at the menu, so that the held and the failing reply are in place before the form asks
  // for its data.
  const { phone, tap, messages } = await openFormsPage('/', 'everything');
  const release = phone.hold('/latest');
  // `answer` returns a function that takes the failing answer back.
  const mend = phone.answer('/wt-participant-detail', reply(null, 503));
  await page.getByTestId('btn-open-ach_transfer_form').click();
  const next = page.getByRole('button', { name: 'Next' });
  await expect.element(loader).toBeVisible();
  press(next);
  release();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // Next has no effect here either: no messages have appeared by the end of the test.
  await next.click();
  mend();
  await tap('Refresh');
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue('201-555-0143');
  expect(messages()).toEqual([]);
  // Refresh asks again only for what failed. The instruction that had already come is not fetched
  // twice.
  expect(phone.requestsTo('/latest')).toHaveLength(1);
});

test.each(['/latest', '/wt-participant-detail'])(
  'a page of HTML from %s is not taken for an empty record',
  async (path) => {
    // Assigned inside the callback below, since the answer must be set before the page sends its
    // first request, but called only later.
    let mend = () => {};
    const { tap } = await openFormsPage('/form/ach', 'everything', (phone) => {
      mend = phone.answer(path, reply('<html>Please sign in</html>'));
    });
    await expect.element(page.getByText('Something went wrong')).toBeVisible();
    // With the usual answer restored, Refresh must load the real record, phone number included.
    mend();
    await tap('Refresh');
    await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue('201-555-0143');
  },
);
