/*
 * Runs the four transfer forms in a browser, from typed or stored values to the body that is
 * saved. `openFormsPage` opens a route and hands back helpers that work the page, and others that
 * read the messages and the requests. A test fills or loads a form, authorizes it and taps Next,
 * which sends a POST to have the form checked and, if nothing is objected to, a PUT to save it.
 * The saved body is read only after the success text has shown, because the save is still under
 * way when `tap` returns.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openFormsPage, withStored } from '../testing/openFormsPage.tsx';

/**
 * Retries until the text is there, so awaiting it is also how a test waits for the save to end.
 */
const arrived = () => expect.element(page.getByText('Form has been submitted successfully.')).toBeVisible();

test('an ACH form is filled in, checked and saved once', async () => {
  const { phone, fill, pick, openSection, authorize, tap, savedBody } = await openFormsPage('/form/ach');
  // The plus sign, the dash and the dot pass the rules and go out exactly as typed.
  await fill({ 'Phone Number': '+1 212-555.0100' });
  await openSection('Bank and Checking Account Information');
  await fill({ 'Bank Routing Number': '021000021', 'Account Number': '55018734' });
  await pick('Saving');
  await authorize();
  await tap('Next');
  await arrived();

  // Fields left blank go out as null, although the form holds them as empty strings, and the label
  // "Saving" goes out as the code SAVING.
  const body = {
    checkInformation: {
      bankRoutingNumber: '021000021',
      accountNumber: '55018734',
      checkNumber: null,
      accountType: 'SAVING',
    },
    contactInfo: { phone: '+1 212-555.0100', fax: null, email: null },
  };
  expect(savedBody()).toEqual(body);
  // An array given to `toMatchObject` must match in length and order, so these three are all the
  // requests: load, check, save. A repeated check or save would fail here.
  expect(phone.requestsTo('/ach-transfer')).toMatchObject([
    { method: 'GET', path: '/wt-instructions/ach-transfer/latest' },
    { method: 'POST', path: '/wt-instructions/ach-transfer/validation', body },
    { method: 'PUT', path: '/wt-instructions/ach-transfer?save-as-standing=true' },
  ]);
});

test('a domestic wire asks for the further credit only where there is one', async () => {
  const { fill, openSection, authorize, tap, savedBody, messages } = await openFormsPage('/form/domestic');
  await fill({ 'Home Phone': '201-555-0143', 'Work Phone': '201-555-0190' });
  await openSection('Bank Account Information');
  await fill({
    'Name of the Bank': 'First Harbor Bank',
    "Bank's Address Line 1 (optional)": '1 Pier Road',
    "Bank's ABA Number(For U.S. banks only)": '021000021',
    "Bank's Phone Number": '201-555-0111',
    'Account Number': '55018734',
    'Name as it Appears on the Account': 'Maya Lindqvist',
  });
  // This section is optional as a whole, but naming an institution in it makes its other two
  // fields required. That is where the two messages come from.
  await openSection('For Further Credit Instructions');
  await fill({ 'Financial Institution (optional)': 'Harbor Trust' });
  await authorize();
  await tap('Next');
  await expect.poll(() => messages().length).toBe(2);
  expect(messages()[0]).toMatch(/^If this wire is being further credited/);

  // In this form the label belongs to the further credit alone. The participant's own account is
  // labelled "Account Number".
  await fill({ 'Account / IBAN Number': '77' });
  // Emptying the institution takes the dependent fields off the page while the account field still
  // holds 77.
  await page.getByRole('textbox', { name: 'Financial Institution (optional)' }).fill('');
  await expect.element(page.getByRole('textbox', { name: 'Account / IBAN Number' })).not.toBeInTheDocument();
  await tap('Next');
  await arrived();
  // The 77 typed above must not go out: without an institution, all three parts of the further
  // credit are null.
  expect(savedBody()).toEqual({
    contactInfo: { homePhone: '201-555-0143', workPhone: '201-555-0190', fax: null },
    bankAccount: {
      bankName: 'First Harbor Bank',
      bankAddress: { line1: '1 Pier Road', line2: null, line3: null },
      accountNumber: '55018734',
      beneficiaryName: 'Maya Lindqvist',
      abaNumber: '021000021',
      bankPhone: '201-555-0111',
    },
    creditInstruction: { accountNumber: null, beneficiaryName: null, institutionName: null },
  });
});

test('an international wire takes the currency from its country, and two different accounts', async () => {
  const { fill, choose, openSection, authorize, tap, savedBody, messages } =
    await openFormsPage('/form/international');
  await fill({ 'Home Phone': '201-555-0143', 'Work Phone': '201-555-0190' });
  await openSection('Non U.S. Financial Institution Wire Instructions');
  const currency = page.getByRole('combobox', { name: 'Currency' });
  // Three countries show three outcomes. The franc chosen for Switzerland is dropped on the change
  // to the United Kingdom, where the participant has to choose anew, while Germany fills in the
  // euro by itself.
  await choose('Destination Country of Receiving Bank', 'Switzerland');
  await choose('Currency', 'Swiss Franc');
  await choose('Destination Country of Receiving Bank', 'United Kingdom');
  await expect.element(currency).toHaveValue('');
  await choose('Destination Country of Receiving Bank', 'Germany');
  await expect.element(currency).toHaveValue('EUR');
  await fill({ "Bank's SWIFT Code": 'SPREDEFF' });

  await openSection('Bank Account Information');
  await fill({
    'Name of the Bank': 'Spreebank',
    Country: 'Germany',
    "Bank's Phone Number": '+49 30 5550 100',
    'Name as it Appears on the Account': 'Maya Lindqvist',
  });
  // A locator is looked up anew at each use. It finds one field now and two once the further
  // credit is open, hence `first()` and `last()` below.
  const account = page.getByRole('textbox', { name: 'Account / IBAN Number' });
  // One character too many: this number has 23, and a German IBAN has 22. Only the tap on Next
  // further down brings that up.
  await account.fill('DE893704004405320130001');
  await openSection('For Further Credit Instructions');
  await fill({ 'Financial Institution (optional)': 'Havelkasse' });
  // The same number in both sections is reported while typing, since Next has not been tapped yet.
  await account.last().fill('DE893704004405320130001');
  await expect.poll(() => messages().length).toBe(2);
  expect(messages()[0]).toMatch(/^Please be advised your account number in Section 3 and Section 4/);
  // A different number clears both messages. The name is filled in next because a further credit
  // with an institution requires it.
  await account.last().fill('4711');
  await page.getByRole('textbox', { name: 'Name as it Appears on the Account' }).last().fill('M. Lindqvist');

  await authorize();
  await tap('Next');
  // The whole list is compared, so the complaint about equal accounts must be gone and the length
  // of the IBAN the only thing left.
  await expect
    .poll(messages)
    .toEqual(['IBAN Number for Germany (Section 2) has to be 22 characters in length and start with DE.']);
  // The same number without its last digit has the 22 characters that the rule asks for.
  await account.first().fill('DE89370400440532013000');
  await tap('Next');
  await arrived();
  // The currency goes out with code and name, though the participant only chose the country.
  expect(savedBody()).toEqual({
    contactInfo: { homePhone: '201-555-0143', workPhone: '201-555-0190', fax: null },
    wireInstruction: {
      currency: { code: 'EUR', name: 'Euro' },
      countryId: '82',
      swiftCode: 'SPREDEFF',
      bankCode: null,
    },
    bankAccount: {
      bankName: 'Spreebank',
      bankAddress: { line1: null, line2: null, line3: null },
      accountNumber: 'DE89370400440532013000',
      countryName: 'Germany',
      bankPhone: '+49 30 5550 100',
      beneficiaryName: 'Maya Lindqvist',
    },
    creditInstruction: {
      accountNumber: '4711',
      beneficiaryName: 'M. Lindqvist',
      institutionName: 'Havelkasse',
    },
  });
});

test("a stored wire that does not name its currency gets the name of its country's only one", async () => {
  const { authorize, tap, savedBody } = await openFormsPage('/form/international', 'everything', (services) =>
    services.answer('/latest', async (request, respond) => {
      // Takes the usual reply and changes two sections of it, so the rest of the record stays as
      // it is.
      const { status, payload } = await respond(request);
      const wireInstruction = { countryId: 82, currency: { code: 'EUR', name: null }, swiftCode: 'SPREDEFF' };
      // The country becomes Germany, so the account needs a number that passes the German rule, or
      // Next would stop at it.
      const bankAccount = { ...Object(payload).bankAccount, accountNumber: 'DE89370400440532013000' };
      return { status, payload: { ...Object(payload), bankAccount, wireInstruction } };
    }),
  );
  await authorize();
  await tap('Next');
  await arrived();
  // Nobody touched the currency: the missing name was filled in from the list of currencies after
  // loading.
  expect(savedBody().wireInstruction.currency).toEqual({ code: 'EUR', name: 'Euro' });
});

// Each row gives a form, a section, what is stored there and what must go out. Account types are
// brought to the codes of the form, a currency takes its name from the list rather than from the
// file, and a further credit without an institution loses its account and name.
test.each([
  ['ach', 'checkInformation', { accountType: 'checking' }, { accountType: 'CHECKING' }],
  ['ach', 'checkInformation', { accountType: 'SAVINGS' }, { accountType: 'SAVING' }],
  [
    'international',
    'wireInstruction',
    { currency: { code: 'EUR', name: 'Ecu' } },
    { currency: { code: 'EUR', name: 'Euro' } },
  ],
  [
    'international',
    'creditInstruction',
    { accountNumber: '4711', beneficiaryName: 'M. Lindqvist' },
    { accountNumber: null, beneficiaryName: null, institutionName: null },
  ],
])('what is on file goes out as the %s form shows it: %s %j', async (form, section, stored, shown) => {
  const prepare = withStored(section, stored);
  const { authorize, tap, savedBody } = await openFormsPage(`/form/${form}`, 'everything', prepare);
  await authorize();
  await tap('Next');
  await arrived();
  // Compares only the keys named in the row. Other parts of the section may hold anything.
  expect(savedBody()[section]).toMatchObject(shown);
});

test('a share transfer asks for its destination first, and sends what that one needs', async () => {
  const { phone, fill, choose, pick, openSection, authorize, tap, savedBody, messages } =
    await openFormsPage('/form/electronicShare');
  // The settlement date is no field that the test fills in. It is taken from here and turns up in
  // the domestic body below.
  localStorage.setItem('form.settlementDate', '2027-03-05');
  await tap('Next');
  // The other fields are empty as well, but nothing else is checked until the first question is
  // answered.
  await expect.poll(messages).toEqual(['Please select the destination of your transfer request']);

  await fill({ 'Home Phone': '201-555-0143', 'Work Phone': '201-555-0190' });
  // "Yes" leads to the international transfer and "No" to the domestic one. A country is chosen
  // under "Yes" first, to see that it does not go out once the answer is "No".
  await pick('Yes');
  await openSection('Final Destination Information');
  await choose('Select a Country', 'France');
  await openSection('Participant Information');
  await pick('No');
  await openSection('Financial Institution Information');
  const contactInfo = { homePhone: '201-555-0143', workPhone: '201-555-0190', fax: null };
  const destination = {
    'Name of Financial Institution': 'Harbor Trust',
    'DTC Number': '0141',
    Country: 'USA',
  };
  await fill({
    ...destination,
    'Name of Financial Advisor': 'Ada Park',
    'Phone Number of Financial Institution': '201-555-0111',
    'Name as it appears on your Account': 'Maya Lindqvist',
    'Account Number': '77',
  });
  await authorize();
  // Holds the check back, so that its body can be looked at before any save follows.
  const release = phone.hold('POST');
  await tap('Next');
  await expect.poll(() => phone.requestsTo('/shares-domestic/validation')).toHaveLength(1);
  // The country chosen under "Yes" is null here, and there is no clearing firm and no email of the
  // advisor, as a domestic transfer does not send them.
  expect(phone.requestsTo('/shares-domestic/validation')[0]?.body).toEqual({
    contactInfo,
    advisor: { name: 'Ada Park', phone: null },
    destination: {
      financialInstitutionName: 'Harbor Trust',
      yourName: 'Maya Lindqvist',
      accountNumber: '77',
      dtcNumber: '0141',
      financialInstitutionPhone: '201-555-0111',
      countryId: null,
      countryName: 'USA',
      settlementDate: '2027-03-05',
    },
    submissionDate: null,
  });
  release();
  await arrived();

  await tap('Close');
  // The day of this transfer comes back with its instruction, and is none of the next one.
  localStorage.removeItem('form.settlementDate');
  // Opens the form anew, now with the instruction just saved, so "No" must come back as the
  // answer.
  await page.getByTestId('btn-open-elec_share_transfer_form').click();
  await expect.element(page.getByRole('radio', { name: 'No', exact: true })).toBeChecked();
  await pick('Yes');
  await openSection('(Intermediary Clearing Firm)');
  // "DTC Number" now means the one of the clearing firm. The 0141 of the destination is kept from
  // the first transfer.
  await fill({
    'Intermediary Clearing Firm': 'Gate Clearing',
    'DTC Number': '0222',
    "Financial Institution's Name": 'Gate',
    "Financial Institution's Account Number": '99',
  });
  await openSection('Final Destination Information');
  await choose('Select a Country', 'France');
  await fill({
    'Email Address of your Financial Advisor': 'ada@park.example',
    'Financial Advisor Phone Number': '201-555-0112',
  });
  await authorize();
  await tap('Next');
  await arrived();
  // Two saves have been made by now, and the last one must have gone to the other service.
  expect(phone.requestsTo('PUT').at(-1)?.path).toBe(
    '/wt-instructions/shares-international?save-as-standing=true',
  );
  // What was entered for the domestic transfer goes along, joined by the country's id, the
  // clearing firm and the advisor's further details.
  expect(savedBody()).toEqual({
    contactInfo,
    advisor: { name: 'Ada Park', email: 'ada@park.example', phone: '201-555-0112', fax: null },
    destination: {
      financialInstitutionName: 'Harbor Trust',
      yourName: 'Maya Lindqvist',
      accountNumber: '77',
      dtcNumber: '0141',
      financialInstitutionPhone: '201-555-0111',
      countryId: '75',
      countryName: 'USA',
    },
    clearingFirm: {
      intermediaryClearingFirmName: 'Gate Clearing',
      dtcNumber: '0222',
      clearingFirmNameForFinInst: 'Gate',
      accountNumber: '99',
    },
  });
});
