import { reply, textsOf } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { queryClient } from '../menu/menuQueries.ts';
import { openFormsPage } from '../testing/openFormsPage.tsx';

/**
 * The text of an entry runs together without blanks: title, date, then the labels of its buttons.
 */
const entries = () => textsOf('li');
const view = (key: string) => page.getByTestId(`btn-view-${key}`);
const heading = (name: string) => page.getByRole('heading', { name });

test('the menu lists what is offered, and the phone app shows what was submitted', async () => {
  const { phone, tap } = await openFormsPage('/', 'everything');
  await expect
    .poll(entries)
    .toEqual([
      'Form W-8BENDate submitted: -Add',
      'Form W-9Date submitted: 11/14/2024ViewAdd',
      'ACH Transfer FormDate submitted: 11/14/2024ViewAdd',
      'U.S. Financial Institution WireDate submitted: -Add',
      'Non-U.S. Financial Institution WireDate submitted: 11/14/2024ViewAdd',
      'Electronic Share TransferDate submitted: -Add',
    ]);
  // Holding the reply keeps the first download pending, so that the spinner can be seen and a
  // second form tapped meanwhile.
  const release = phone.hold('/documents');
  await view('ach_transfer_form').click();
  await expect.element(page.getByTestId('spinner')).toBeVisible();
  await view('non_us_bank_wire_form').click();
  release();
  await expect.element(view('ach_transfer_form')).toBeVisible();
  // Two taps, one request: the tap during the download has started none.
  expect(phone.requestsTo('/documents')).toEqual([
    {
      method: 'POST',
      path: '/documents/download/single',
      body: { submissionDate: '11/14/2024', submissionId: '70011' },
    },
  ]);
  await tap('Close');
  // MenuRoute passes no value; it arrives as null.
  expect(phone.messages).toEqual([{ appName: 'forms', action: 'closeModal', value: null }]);
});

// Actions count the buttons. All six forms have Add and three have View, which makes 9. In the
// last case the closed form keeps its row but loses both of its buttons: 6 - 2 = 4. Codes count as
// numbers or as text, even with a blank behind them.
test.each([
  { company: [{ sofCode: '4545 ' }], platform: [], rows: 6, actions: 9 },
  { company: [{ sofCode: 4545 }, { sofCode: 3087 }], platform: [], rows: 6, actions: 0 },
  { company: null, platform: [4896], rows: 4, actions: 6 },
  { company: [], platform: ['4895'], rows: 2, actions: 3 },
  { company: [], platform: [4896], closed: 'ach_transfer_form', rows: 4, actions: 4 },
])('with the settings $company and $platform the menu has $rows forms', async (settings) => {
  // The last answer wraps the usual reply and changes only `formEnabled`. Where a case closes no
  // form, `settings.closed` is undefined, which equals no key, so all entries are enabled.
  await openFormsPage('/', 'everything', (phone) => {
    phone.answer('/company-cct-settings', reply(settings.company));
    phone.answer('/sof-code', reply(settings.platform));
    phone.answer('/participant-forms', async (request, respond) => {
      const { status, payload } = await respond(request);
      const entries: { key: string }[] = Array.isArray(payload) ? payload : [];
      return {
        status,
        payload: entries.map((entry) => ({ ...entry, formEnabled: entry.key !== settings.closed })),
      };
    });
  });
  // Waiting for the rows comes first, since the buttons are then counted just once.
  await expect.poll(() => entries().length).toBe(settings.rows);
  expect(document.querySelectorAll('li button')).toHaveLength(settings.actions);
});

test('a form without a title goes by its key', async () => {
  await openFormsPage('/', 'everything', (phone) => {
    phone.answer('/properties', reply([]));
    phone.answer('/participant-forms', reply([{ key: 'w8_form ', submissionId: '0' }]));
  });
  // The key loses its blank, the id '0' counts as no submission, and without `formEnabled` there
  // is no Add.
  await expect.poll(entries).toEqual(['w8_formDate submitted: -']);
});

test('a submission without a document opens as a form that can only be read', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { phone } = await openFormsPage('/', 'everything');
  phone.answer('/documents', reply(null, 404));
  await view('non_us_bank_wire_form').click();
  await expect.element(heading('Non - U.S. Financial Institution Wire')).toBeVisible();
  await expect.element(page.getByText('Banque de la Seine')).toBeVisible();
  // In preview mode FormStep leaves out the footer, and with it the Next button.
  expect(page.getByRole('textbox').elements()).toEqual([]);
  expect(page.getByRole('button', { name: 'Next' }).elements()).toEqual([]);
  expect(warn).toHaveBeenCalledWith('No PDF found, redirecting to read-only online form.');
});

test('a document that turns out to be missing takes nobody out of another form', async () => {
  const { phone, fill } = await openFormsPage('/', 'everything');
  phone.answer('/documents', reply(null, 404));
  // The 404 is held back until the other form is open and partly filled in.
  const release = phone.hold('/documents');
  await view('non_us_bank_wire_form').click();
  await page.getByTestId('btn-open-ach_transfer_form').click();
  await fill({ 'Phone Number': '201-555-0199' });
  release();
  // Only when the download has ended could a late redirect happen; checking earlier would prove
  // nothing.
  await expect.poll(() => queryClient.isMutating()).toBe(0);
  await fill({ 'Email Address': 'maya@aldermoor.example' });
  // The first entry is still there, so the form was not mounted anew.
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue('201-555-0199');
});

test('a menu that did not come asks again only for what failed', async () => {
  // Retries follow at once, which keeps the test short; the spread preserves the other query
  // defaults.
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
  const { phone, tap } = await openFormsPage('/form/nothing', 'everything', (services) =>
    services.answer('/participant-forms', reply(null, 500)),
  );
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // The first attempt and two retries.
  expect(phone.requestsTo('/participant-forms')).toHaveLength(3);
  // Emptying the record leaves only what Refresh sends.
  phone.requests.length = 0;
  phone.answer('/participant-forms', reply([]));
  await tap('Refresh');
  await expect
    .poll(() => phone.requests.map(({ path }) => path))
    .toEqual(['/wt-instructions/participant-forms']);
});
