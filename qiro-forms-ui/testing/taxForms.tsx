import { expect } from 'vitest';
import { page } from 'vitest/browser';
import { openFormsPage } from './openFormsPage.tsx';
// The page loads it when it is needed; a test has no time for that.
import '../w-tax/WTaxForm.tsx';

export const address = {
  line1: '40 Maple Avenue',
  line2: null,
  line3: null,
  city: 'Toronto',
  state: 'ON',
  zip: 'M5V 2T6',
  country: 'CANADA',
  addressType: null,
};

/** A W-8BEN that was submitted before, so that little is left to enter. */
export const w8OnFile = {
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

export const heading = (name: string) => page.getByRole('heading', { name, exact: true, level: 2 });
export const tick = (name: RegExp) => page.getByRole('checkbox', { name }).click();
/** Whoever hears the page learns it from the focus. */
export const arrived = () =>
  expect.element(page.getByRole('heading', { name: 'Form has been submitted successfully.' })).toHaveFocus();

/** The field of a W-9 for the Social Security number. */
export const US_NUMBER =
  'Please provide your U.S. Social Security or Tax Payer Identification Number: Type here';

/** Opens a W-9 and fills in its first step. */
export async function openW9(prepare?: Parameters<typeof openFormsPage>[2]) {
  const form = await openFormsPage('/form/W9', 'almostNothing', prepare);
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
export async function fillInW9(prepare?: Parameters<typeof openFormsPage>[2]) {
  const form = await openW9(prepare);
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
