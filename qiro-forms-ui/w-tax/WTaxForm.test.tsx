import { isInReach, reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openFormsPage } from '../testing/openFormsPage.tsx';
import { getFormData } from '../wire-form/formActions.ts';
import { WireForm } from '../wire-form/WireForm.tsx';
// The page loads it when it is needed; a test has no time for that.
import './WTaxForm.tsx';

const now = new Date();
const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()];

const address = {
  line1: '40 Maple Avenue',
  line2: null,
  line3: null,
  city: 'Toronto',
  state: 'ON',
  zip: 'M5V 2T6',
  country: 'CANADA',
  addressType: null,
};

/** What the services get of Tom whatever the form, before anything is answered that only one form asks. */
const body = {
  submissionId: null,
  submissionDate: null,
  participantName: 'Tom Okafor',
  address,
  mailingAddress: address,
  addressIsSameAsMailingAddress: true,
  birthDate: [1990, 5, 6],
  accountNumber: null,
  taxpayerNumberCorrect: null,
  exemptFromBackupWithholding: null,
  usTaxPayer: null,
  exemptFromFatca: null,
  taxTreatyClaimed: null,
  residentOfTaxTreatyCountry: null,
  residentIncomeTaxTreaty: null,
  taxTreatyCountry: null,
  beneficialOwner: null,
  notUsTaxpayer: null,
  formRelatedIncomeRestrictions: null,
  treatyTaxedResident: null,
  brokerTransaction: null,
  authorizedForeignStatusCertificate: null,
  certificationsSignature: null,
  certificationsSignatureDate: null,
  beneficialOwnerName: null,
  w8StatementFormSignedDate: null,
  w8StatementSignatureDate: null,
  w8StatementSignature: null,
  w8StatementPrintedName: null,
  w8NotLegallyRequiredTaxpayerId: null,
  w8ForeignTaxPayerInfo: null,
  hasUsAddress: null,
};

/** A W-8BEN that was submitted before, so that little is left to enter. */
const w8OnFile = {
  birthDate: [1990, 5, 6],
  address,
  mailingAddress: address,
  taxableStatus: 'NONALIEN',
  countryOfCitizenship: 'CANADA',
  taxpayerIdType: false,
  taxpayerId: '501234567',
  w8NotLegallyRequiredTaxpayerId: true,
  taxTreatyClaimed: false,
};

const heading = (name: string) => page.getByRole('heading', { name, exact: true, level: 2 });
const tick = (name: RegExp) => page.getByRole('checkbox', { name }).click();
const answer = (question: string, choice: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: choice, exact: true }).click();
/** Whoever hears the page learns it from the focus. */
const arrived = () =>
  expect.element(page.getByRole('heading', { name: 'Form has been submitted successfully.' })).toHaveFocus();

/** The field of a W-9 for the Social Security number. */
const US_NUMBER = 'Please provide your U.S. Social Security or Tax Payer Identification Number: Type here';

/** Opens a tax form and fills in its first step. */
async function openWizard(formType: 'W8' | 'W9', prepare?: Parameters<typeof openFormsPage>[2]) {
  const form = await openFormsPage(`/form/${formType}`, 'almostNothing', prepare);
  const enter = (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).first().fill(text);
  await enter('* Date of birth', '05/06/1990');
  await enter('* Address Line 1', address.line1);
  await enter('* City', address.city);
  await enter('State/Province', address.state);
  await enter('Zip/Postal Code', address.zip);
  await page.getByRole('combobox', { name: '* Country' }).first().selectOptions(address.country);
  await tick(/^Please confirm/);
  await page.getByRole('checkbox', { name: 'Same as permanent resident address' }).click();
  return { ...form, enter };
}

/** Goes on to the last step of a W-9 of a U.S. citizen. */
async function fillInW9(prepare?: Parameters<typeof openFormsPage>[2]) {
  const form = await openWizard('W9', prepare);
  await form.tap('Continue');
  await page.getByText('I am a U.S. Citizen').click();
  await form.enter(US_NUMBER, '123456789');
  await form.tap('Continue');
  await form.tap('Verify and Continue');
  await tick(/^By checking this box/);
  await form.tap('Continue');
  await tick(/^I have read/);
  return form;
}

test('a W-9, from empty to submitted', async () => {
  const log = vi.spyOn(console, 'log');
  const { phone } = await fillInW9();
  expect(phone.requestsTo('PUT')).toEqual([]);
  const submit = page.getByRole('button', { name: 'Submit' }).element();
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await arrived();

  const w9 = { ...body, wformType: 'W9', taxableStatus: 'US', countryOfCitizenship: 'UNITED STATES' };
  const signed = {
    taxpayerIdType: true,
    taxpayerId: '123456789',
    taxpayerNumberCorrect: true,
    exemptFromBackupWithholding: true,
    usTaxPayer: true,
    exemptFromFatca: true,
  };
  expect(phone.requestsTo('PUT')).toEqual([
    { method: 'PUT', path: '/wt-instructions/w-tax-form', body: { ...w9, ...signed } },
  ]);
  await expect
    .poll(() => phone.analytics)
    .toMatchObject([
      { trackState: 'settings|forms|W8W9 form' },
      { trackEvent: 'step 1: complete' },
      { trackEvent: 'step 2: complete' },
      { trackEvent: 'step 3: complete' },
      { trackEvent: 'step 4: complete' },
      { trackEvent: 'click on submit' },
      { trackEvent: 'form successfully submitted' },
    ]);
  expect(JSON.stringify([log.mock.calls, { ...localStorage }, { ...sessionStorage }])).not.toMatch(
    /123456789|Maple|1990/,
  );
});

test('a W-8BEN with a tax treaty, from empty to submitted', async () => {
  const { phone, tap, enter } = await openWizard('W9');
  await tap('Continue');
  await page.getByText('I am a Non-Resident Alien').click();
  await answer('Were you born in U.S.?', 'Yes');
  await answer('Have you renounced your U.S. Citizenship?', 'Yes');
  await answer('Are you subject to U.S. Personal Income Tax?', 'No');
  const citizenship = page.getByRole('combobox', { name: 'Country of citizenship' });
  await citizenship.selectOptions('UNITED STATES');
  await tap('Cancel');
  await citizenship.selectOptions('FRANCE');
  await answer('Do you have a U.S. Taxpayer ID?', 'No');
  await answer('Do you have a Foreign Taxpayer ID?', 'Yes');
  await page.getByRole('combobox', { name: 'Country of Issuance' }).selectOptions('CANADA');
  await enter('Foreign Tax ID', '046 454 286');
  await tap('Add a country');
  await tap('Continue');
  await expect.element(page.getByText('046 454 286')).toBeVisible();
  await tap('3 of 5');
  await tap('Substitute Form');
  // The row that was added and left empty is gone.
  await expect.poll(() => page.getByRole('textbox', { name: 'Foreign Tax ID' }).elements()).toHaveLength(1);
  expect(JSON.stringify(phone.analytics.at(-1))).toContain('previous items in menu substitute form');
  await tap('Continue');
  await tap('Verify and Continue');

  await answer('Would you like to claim a tax treaty?', 'Yes');
  await answer('Are you resident in a country that has a tax treaty with the United States?', 'Yes');
  const treaty = page.getByRole('combobox', { name: '* Country' });
  await treaty.selectOptions('FRANCE');
  await expect.element(page.getByText(/^The treaty country does not match/)).toBeVisible();
  await treaty.selectOptions('CANADA');
  await answer('Are you taxed as a resident of the selected treaty country?', 'Yes');
  await tick(/^By checking this box/);
  await tap('Continue');
  await enter('Beneficial Owner Name', 'Tom Okafor');
  await tick(/^By checking this box/);
  await tap('Submit');
  await arrived();

  expect(phone.requestsTo('PUT')[0]?.body).toEqual({
    ...body,
    wformType: 'W8',
    taxableStatus: 'RENOUNCEDUSCITIZENSHIP',
    countryOfCitizenship: 'FRANCE',
    taxpayerIdType: null,
    taxpayerId: null,
    w8ForeignTaxPayerInfo: [{ taxpayerCountry: 'CANADA', taxpayerId: '046 454 286', error: '' }],
    taxTreatyClaimed: true,
    residentOfTaxTreatyCountry: true,
    taxTreatyCountry: 'CANADA',
    residentIncomeTaxTreaty: true,
    beneficialOwner: true,
    notUsTaxpayer: true,
    formRelatedIncomeRestrictions: true,
    treatyTaxedResident: true,
    brokerTransaction: true,
    authorizedForeignStatusCertificate: true,
    certificationsSignature: 'Tom Okafor',
    certificationsSignatureDate: today,
    beneficialOwnerName: 'Tom Okafor',
    w8StatementFormSignedDate: today,
    w8StatementSignatureDate: today,
    w8StatementSignature: 'Tom Okafor',
    w8StatementPrintedName: 'Tom Okafor',
  });
  await expect.poll(() => phone.analytics.at(-1)).toMatchObject({ details: { 'app.formType': 'w8 form' } });
});

test.each([
  { fdicEnrolled: false, codes: [3090], isTold: true },
  { fdicEnrolled: null, codes: [3090], isTold: false },
  { fdicEnrolled: false, codes: [], isTold: false },
])(
  'a W-9 tells of a deposit sweep: $isTold ($fdicEnrolled, $codes)',
  async ({ fdicEnrolled, codes, isTold }) => {
    const { phone, tap } = await fillInW9((services) => {
      services.answer('/wt-participant-detail', reply({ fullName: 'Tom Okafor', fdicEnrolled }));
      services.answer('/company-cct-settings', reply(codes.map((sofCode) => ({ sofCode }))));
    });
    if (isTold) {
      await tap('Continue');
      await expect
        .element(page.getByText('Deposit Sweep Election for Stock Benefit Plan Accounts'))
        .toBeVisible();
    }
    expect(phone.requestsTo('PUT')).toEqual([]);
    await tap('Submit');
    await arrived();
  },
);

test.each([
  { hasUsAddress: true },
  { hasAllUsPhoneNo: true },
  { mailingAddress: { ...address, state: 'NJ', zip: '07302', country: 'UNITED STATES' } },
])('nobody with a home in the United States fills in a W-8BEN online: %j', async (presence) => {
  const { phone, tap } = await openFormsPage('/form/W8', 'almostNothing', (services) =>
    services.answer('GET /wt-instructions/w-tax-form', reply({ ...w8OnFile, ...presence })),
  );
  await tick(/^Please confirm/);
  await tap('Continue');
  await tap('Continue');
  await tap('Exit');
  expect(phone.messages).toEqual([{ appName: 'forms', action: 'closeModal', value: null }]);
});

test('the first step says what is missing when its button cannot be pressed yet', async () => {
  const { phone, messages } = await openFormsPage('/form/W9');
  await page.getByTestId('trigger-validation-button').click();
  const empty = 'Field cannot be empty';
  const unconfirmed = 'You need to confirm your Address to continue.';
  await expect
    .poll(messages)
    .toEqual(['This field is not valid.', empty, empty, empty, unconfirmed, empty, empty, empty]);
  await expect.element(page.getByText('This field is not valid.')).toBeInViewport();
  await expect.element(page.getByRole('textbox', { name: '* Date of birth' })).toHaveFocus();
  expect(phone.requestsTo('/w-tax-form/validation')).toEqual([]);
});

test('the first step hears only what the services object to its own fields', async () => {
  const { phone, tap, messages } = await openWizard('W9');
  const ofTaxStatus = { fieldName: 'taxpayerId', message: 'validation.tin_ssn.mandatory' };
  phone.answer(
    '/validation',
    reply([ofTaxStatus, { fieldName: 'mailingAddress.city', message: 'No such city' }]),
  );
  await tap('Continue');
  await expect.poll(messages).toEqual(['No such city']);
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
  await tap('Submit');
  await expect.element(heading('Substitute Form')).toBeVisible();
  await expect
    .poll(messages)
    .toEqual(['Closed: please call us', 'The taxpayer identification number is not valid.']);
  await enter(US_NUMBER, '987654321');
  expect(messages()).toEqual(['Closed: please call us', 'SSN is not valid']);
  expect(phone.requestsTo('PUT')).toEqual([]);
});

test.each([
  ['stays', async () => {}],
  [
    'has gone back to the menu',
    async () => {
      // By keyboard: the form waits under a loader that covers the arrow.
      page
        .getByRole('button', { name: 'Back' })
        .element()
        .dispatchEvent(new MouseEvent('click', { bubbles: true }));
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
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { phone, tap } = await fillInW9();
    let isFailing = true;
    phone.answer('PUT', (request, respond) =>
      isFailing ? { status: 503, payload: null } : respond(request),
    );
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
    const [first, second] = phone.requestsTo('PUT');
    expect(second).toEqual(first);
  },
);

test('a participant who leaves while the services check the form submits nothing', async () => {
  const { phone, tap } = await fillInW9();
  const release = phone.hold('/validation');
  await tap('Submit');
  await expect.poll(() => phone.requestsTo('/validation')).toHaveLength(2);
  window.location.hash = '/';
  await expect.element(page.getByRole('button', { name: 'Close' })).toBeVisible();
  release();
  // Its request comes after any that the reply could have caused.
  await tap('Close');
  expect(phone.requestsTo('PUT')).toEqual([]);
});

test('nobody fills in a form that they could not sign, because the name is missing', async () => {
  let mend = () => {};
  const { tap } = await openFormsPage('/form/W9', 'almostNothing', (phone) => {
    mend = phone.answer('/wt-participant-detail', reply({ fullName: ' ' }));
  });
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  mend();
  await tap('Refresh');
  await expect.element(page.getByRole('textbox', { name: 'Full Name' })).toHaveValue('Tom Okafor');
});

test.each([
  { lost: 'nothing', change: {}, at: 'Certification instructions' },
  { lost: 'the signature', change: { certificationsSignatureDate: null }, at: 'Legal Information' },
  { lost: 'the tax id', change: { taxpayerId: '' }, at: 'Substitute Form' },
])('a form that was kept on its last step and has lost $lost opens at "$at"', async ({ change, at }) => {
  await fillInW9();
  const kept = getFormData('W9');
  const { wTaxForm } = kept.form;
  const form = { ...kept.form, wTaxForm: { ...wTaxForm, data: { ...wTaxForm.data, ...change } } };
  await render(<WireForm formType="W9" savedState={{ ...kept, form }} />);
  await expect.poll(() => textsOf('h2').at(-1)).toBe(at);
});

test('a host that goes on showing a submitted form has it begin again, unsigned', async () => {
  await fillInW9();
  const kept = getFormData('W9');
  await render(<WireForm formType="W9" savedState={kept} handleOnNext={async () => {}} />);
  await page.getByRole('button', { name: 'Submit' }).last().click();
  await expect.poll(() => textsOf('h2').at(-1)).toBe('Personal information');
  expect(getFormData('W9').form.wTaxForm.data.certificationsSignatureDate).toBeNull();
});

test('the last step, which may be left out, is not handed in by somebody who taps on and on', async () => {
  const { phone, tap } = await openFormsPage('/form/W8', 'almostNothing', (services) =>
    services.answer('GET /wt-instructions/w-tax-form', reply(w8OnFile)),
  );
  await tick(/^Please confirm/);
  await tap('Continue');
  await tap('Continue');
  await tap('Verify and Continue');
  await tick(/^By checking this box/);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await tap('Continue');
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect.element(submit).toBeEnabled();
  expect(isInReach(submit.element())).toBe(false);
  vi.advanceTimersByTime(1200);
  await expect.poll(() => isInReach(submit.element())).toBe(true);
  expect(phone.requestsTo('PUT')).toEqual([]);
});

test('a double tap goes on by one step', async () => {
  const { tap, enter } = await openWizard('W9');
  await tap('Continue');
  await page.getByText('I am a U.S. Citizen').click();
  await enter(US_NUMBER, '123456789');
  await userEvent.dblClick(page.getByRole('button', { name: 'Continue' }));
  await expect.element(heading('Verify Information')).toBeVisible();
  await expect.element(page.getByTestId('progress-bar-container')).toHaveTextContent('3 of 5');
});

test('a submitted W-8BEN is read as it was answered', async () => {
  standIn().answer(
    '/w-tax-form?submissionId=7',
    reply({
      taxableStatus: 'SUBJECTTOUSTAXATION',
      submissionDate: '11/14/2024',
      taxpayerIdType: false,
      taxpayerId: '501234567',
      w8NotLegallyRequiredTaxpayerId: true,
      address: { city: 'Lyon', country: 'FRANCE', addressType: 'HOME' },
    }),
  );
  const screen = await render(<WireForm formType="W8" submissionId={7} isPreviewMode />);
  await expect
    .poll(() => textsOf('[data-testid^=record-]'))
    .toEqual([
      'Account typeBrokerage (Stock Benefit Plan)',
      'Tax statusI am a Non-Resident Alien',
      'Were you born in U.S.?Yes',
      'Have you renounced your U.S. Citizenship?Yes',
      'Are you subject to U.S. Personal Income Tax?Yes',
      'Do you have a U.S. Taxpayer ID?Yes',
      'Please provide your U.S. Social Security or Tax Payer Identification Number:ITIN: 501234567',
      'Do you have a Foreign Taxpayer ID?No',
    ]);
  await expect.element(screen.getByText('Lyon, FRANCE HOME')).toBeVisible();
  const signatures = screen.getByRole('checkbox', { name: /on 11\/14\/2024\./ });
  await expect.element(signatures.first()).toBeChecked();
  // Nobody has given the statement that may be left out.
  await expect.element(signatures.last()).not.toBeChecked();
  await expect.element(signatures.last()).toBeDisabled();
});
