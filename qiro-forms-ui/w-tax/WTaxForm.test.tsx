import { reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openFormsPage, press } from '../testing/openFormsPage.tsx';
import { address, arrived, fillInW9, openW9, tick, w8OnFile } from '../testing/taxForms.tsx';
import { WireForm } from '../wire-form/WireForm.tsx';

const now = new Date();
/**
 * Dates travel as year, month and day with the month counted from 1, while getMonth counts from 0:
 * 14 November 2024 is [2024, 11, 14].
 */
const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()];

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

/**
 * Looks for the choice inside the group of its question, because many questions share the choices
 * Yes and No. The exact name keeps "No" from also matching a longer label that contains it.
 */
const answer = (question: string, choice: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: choice, exact: true }).click();

test('a W-9, from empty to submitted', async () => {
  // The spy has to be there before the form opens, so that the check at the end sees everything
  // that was logged on the way.
  const log = vi.spyOn(console, 'log');
  const { phone } = await fillInW9();
  // Going through the steps sends nothing by itself; only the last button does.
  expect(phone.requestsTo('PUT')).toEqual([]);
  const submit = page.getByRole('button', { name: 'Submit' });
  // The second press follows at once, before the form has arrived. The list with a single PUT
  // below shows that it sends nothing more.
  press(submit);
  press(submit);
  await arrived();

  const w9 = { ...body, wformType: 'W9', taxableStatus: 'US', countryOfCitizenship: 'UNITED STATES' };
  // These are the members that a completed W-9 adds. What only a W-8BEN asks stays null, as body
  // has it.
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
  // Five steps give four "complete" events, because leaving the last one is tracked as a click on
  // submit instead. The events are polled, since they may come in after the form has arrived.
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
  // The tax id, the street and the year of birth must not show up in the log or in the storage of
  // the browser.
  expect(JSON.stringify([log.mock.calls, { ...localStorage }, { ...sessionStorage }])).not.toMatch(
    /123456789|Maple|1990/,
  );
});

test('a W-8BEN with a tax treaty, from empty to submitted', async () => {
  const { phone, tap, enter } = await openW9();
  await tap('Continue');
  await page.getByText('I am a Non-Resident Alien').click();
  // Until the answers ask for a W-8BEN, the form is a W-9, and wants its number.
  await expect.element(page.getByTestId('section-taxpayer-w9')).toBeVisible();
  // These three answers together make up the status RENOUNCEDUSCITIZENSHIP in the body below, and
  // they turn the W-9 into a W-8BEN.
  await answer('Were you born in U.S.?', 'Yes');
  await answer('Have you renounced your U.S. Citizenship?', 'Yes');
  await answer('Are you subject to U.S. Personal Income Tax?', 'No');
  await expect.poll(() => textsOf('[data-testid^=section-taxpayer-]')).toEqual([]);
  const citizenship = page.getByRole('combobox', { name: 'Country of citizenship' });
  // Choosing the United States brings up a question first. Its Cancel leaves the participant on
  // the W-8BEN, where another country can be chosen.
  await citizenship.selectOptions('UNITED STATES');
  await tap('Cancel');
  await citizenship.selectOptions('FRANCE');
  await answer('Do you have a U.S. Taxpayer ID?', 'No');
  await answer('Do you have a Foreign Taxpayer ID?', 'Yes');
  await page.getByRole('combobox', { name: 'Country of Issuance' }).selectOptions('CANADA');
  await enter('Foreign Tax ID', '046 454 286');
  // This second row stays empty on purpose. It must neither hold up the step nor reach the
  // services.
  await tap('Add a country');
  await tap('Continue');
  await expect.element(page.getByText('046 454 286')).toBeVisible();
  // The text of the progress bar opens the list of steps, through which the participant goes back
  // from step 3 to step 2.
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
  // FRANCE is the citizenship given above, and still it brings up the remark about the treaty
  // country. The form is then sent with CANADA.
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

  // Only the row for CANADA is sent, not the empty one. Both signatures carry the name of the
  // participant and the day of the test, and the single ticks on the last two steps set all the
  // confirmations that belong to them.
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

// Each case adds a single sign of a home in the United States to a form on file that can otherwise
// be continued, so any one of them has to be enough.
test.each([
  { hasUsAddress: true },
  { hasAllUsPhoneNo: true },
  { mailingAddress: { ...address, state: 'NJ', zip: '07302', country: 'United States' } },
])('nobody with a home in the United States fills in a W-8BEN online: %j', async (presence) => {
  // The answer is set before the page opens, because the form on file is read while it loads.
  const { phone, tap } = await openFormsPage('/form/W8', 'almostNothing', (services) =>
    services.answer('GET /wt-instructions/w-tax-form', reply({ ...w8OnFile, ...presence })),
  );
  await tick(/^Please confirm/);
  await tap('Continue');
  await tap('Continue');
  await tap('Exit');
  // Exit asks the host to close the view; that is the only message the host gets.
  expect(phone.messages).toEqual([{ appName: 'forms', action: 'closeModal', value: null }]);
});

test('nobody fills in a form that they could not sign, because the name is missing', async () => {
  // Does nothing until the services are set up, then takes the answer with the blank name back.
  // After that, Refresh gets the usual participant with the name Tom Okafor.
  let mend = () => {};
  const { tap } = await openFormsPage('/form/W9', 'almostNothing', (phone) => {
    mend = phone.answer('/wt-participant-detail', reply({ fullName: ' ' }));
  });
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  mend();
  await tap('Refresh');
  await expect.element(page.getByRole('textbox', { name: 'Full Name' })).toHaveValue('Tom Okafor');
});

test('a submitted W-8BEN is read as it was answered', async () => {
  // The single status SUBJECTTOUSTAXATION has to read as Yes to all three questions about birth,
  // renunciation and tax. The type false reads as an ITIN, and the flag that no foreign id is
  // required reads as No to the question about one.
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
  // The reply holds no dates of signatures, so the date in these labels is that of the submission.
  const signatures = screen.getByRole('checkbox', { name: /on 11\/14\/2024\./ });
  await expect.element(signatures.first()).toBeChecked();
  // Nobody has given the statement that may be left out.
  await expect.element(signatures.last()).not.toBeChecked();
  await expect.element(signatures.last()).toBeDisabled();
});

test('a submitted W-8BEN names the foreign tax ids beside the tax status, and again at the end of the personal data', async () => {
  const w8ForeignTaxPayerInfo = [{ taxpayerCountry: 'CANADA', taxpayerId: '046 454 286' }];
  standIn().answer('/w-tax-form?submissionId=7', reply({ taxableStatus: 'NONALIEN', w8ForeignTaxPayerInfo }));
  await render(<WireForm formType="W8" submissionId={7} isPreviewMode />);
  await expect
    .poll(() => textsOf('[data-testid=section-foreign_taxpayer_ids]'))
    .toEqual(Array(2).fill('Country of issuanceCANADAForeign Tax ID046 454 286'));
});
