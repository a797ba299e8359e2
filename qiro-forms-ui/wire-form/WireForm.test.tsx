import { reply, standIn } from '@zek/dev/testing';
import { StrictMode } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import {
  convertStateToPayload,
  FORM_TYPE,
  type FormsState,
  getFormData,
  handleSubmit,
  REDUCER,
  saveForm,
  WireForm,
} from '../index.ts';
import { toFormFields } from '../submission/index.ts';
import { participantActions } from '../testing/openFormsPage.tsx';

const phoneNumber = page.getByRole('textbox', { name: 'Phone Number' });

test('a host checks the form, keeps it, saves it for its order after it was left, and shows it again', async () => {
  const phone = standIn('everything');
  const { authorize, messages } = participantActions(phone);
  // StrictMode runs effects twice in development, so the list of requests below also shows that a
  // form is loaded only once. The slash in the order's id has to arrive as `%2F`, or it would
  // split the path.
  const screen = await render(
    <StrictMode>
      <WireForm formType="ach" orderId="aB/12==" isTaxElection appName="transactionUI" />
    </StrictMode>,
  );
  await expect.element(phoneNumber).toBeVisible();
  // The empty form is refused before the services are asked: of the two calls to `handleSubmit`,
  // only the second leaves a POST in the list below.
  await expect(handleSubmit()).resolves.toBe(false);
  await expect.poll(() => messages().length).toBe(5);

  await phoneNumber.fill('201-555-0199');
  const { openSection, fill, pick } = participantActions(phone);
  await openSection('Participant Information');
  await fill({ 'Bank Routing Number': '021000021', 'Account Number': '77' });
  await pick('Checking');
  await authorize();
  await page.getByRole('checkbox', { name: /^Save as Standing/ }).click();
  await expect(handleSubmit()).resolves.toBe(true);

  // Through JSON and back, because a host may keep the state as text; whatever JSON drops would be
  // missing from here on.
  const kept: FormsState = JSON.parse(JSON.stringify(getFormData(FORM_TYPE.ACH)));
  // The payload has bare values where the state has fields: the phone is the text itself, not an
  // object with a `value`. The submission date is there because `getFormData` stamps a form that
  // was changed.
  expect(convertStateToPayload(kept)).toMatchObject({
    [REDUCER.SESSION_VARIABLE]: { formType: 'ach', checkboxSaveAsStandingInstr: false },
    [REDUCER.FORM]: {
      ach: {
        data: {
          contactInfo: { phone: '201-555-0199' },
          submissionDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4} \d\d:\d\d [AP]M$/),
        },
      },
    },
  });
  expect(toFormFields(kept, '2027-03-05')).toMatchObject({
    achForm: { contactInfo: { phone: '201-555-0199' } },
    saveFormAsDefault: false,
  });
  await screen.unmount();
  // The form is no longer on the page, yet its store is still found. The unticked box for standing
  // instructions becomes the `false` in the path of the PUT.
  await expect(saveForm('ach', 'aB/12==', true)).resolves.toBeTypeOf('number');
  expect(phone.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'GET /wt-instructions/ach-transfer/aB%2F12==?isTaxElection=true',
    'GET /wt-instructions/wt-participant-detail',
    'POST /wt-instructions/ach-transfer/validation',
    'PUT /wt-instructions/ach-transfer/aB%2F12==/false?isTaxElection=true',
  ]);

  // Emptied so that the check below counts only what the second showing asks for. It asks for
  // nothing, since the kept state is already marked as loaded.
  phone.requests.length = 0;
  await render(<WireForm formType="ach" orderId="aB/12==" savedState={kept} />);
  await expect.element(phoneNumber).toHaveValue('201-555-0199');
  const authorization = page.getByRole('checkbox', { name: /^I hereby authorize/ });
  await expect.element(authorization).toBeChecked();
  expect(phone.requests).toEqual([]);
  // What was authorized there says nothing of another form.
  await render(<WireForm formType="electronicShare" savedState={kept} />);
  // Both forms are on the page by now, so `last` picks the box of the one drawn later.
  await expect.element(authorization.last()).not.toBeChecked();
});

test('two forms on one page never mix', async () => {
  standIn('everything');
  await render(
    <>
      <WireForm formType="ach" />
      <WireForm formType="ach" orderId="7" />
    </>,
  );
  // Read from the document, because both forms use the same id for their phone field. The first
  // holds the stored number, the one for order 7 starts empty.
  const phones = () => Array.from(document.querySelectorAll<HTMLInputElement>('#phone'));
  const values = () => phones().map(({ value }) => value);
  await expect.poll(values).toEqual(['201-555-0143', '']);
  await page.elementLocator(phones()[1] ?? document.body).fill('1');
  await expect.poll(values).toEqual(['201-555-0143', '1']);
  // Asked by type alone, `getFormData` answers here for the second form, the one that was typed
  // in.
  expect(getFormData('ach').form.ach.data.contactInfo.phone.value).toBe('1');
});

test('a refused save tells the host, and one that was never loaded is not tried', async () => {
  const phone = standIn('everything');
  phone.answer('PUT', reply({ message: 'Closed' }, 503));
  await expect(saveForm('domestic')).rejects.toThrow('not loaded');
  await render(<WireForm formType="international" />);
  // Waits until the form is loaded; before that, `saveForm` would reject with "not loaded" and
  // never reach the refusal.
  await expect.element(page.getByRole('textbox', { name: 'Home Phone' })).toBeVisible();
  await expect(saveForm('international')).rejects.toThrow('Closed');
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // The single PUT is that of the international form, so the attempt for `domestic` sent nothing.
  expect(phone.requestsTo('PUT')).toHaveLength(1);
});

test('a submitted form can be read, with countries and currencies by their names', async () => {
  standIn('everything');
  await render(<WireForm formType="international" isPreviewMode />);
  await expect.element(page.getByText('France').first()).toBeVisible();
  await expect.element(page.getByText('Euro', { exact: true })).toBeVisible();
  // Checked only after the names have shown, as a page still loading would have no fields either.
  expect(page.getByRole('textbox').elements()).toEqual([]);
  expect(page.getByRole('checkbox').elements()).toEqual([]);
});

test('a form that is only read goes to its order as it was submitted', async () => {
  const phone = standIn('everything');
  // The country has the euro alone by now.
  const wireInstruction = { countryId: 82, currency: { code: 'DEM', name: 'German Mark' } };
  const contactInfo = { homePhone: ['no phone'] };
  phone.answer(
    '/wire-international/7',
    reply({ contactInfo, wireInstruction, submissionDate: '11/14/1998' }),
  );
  // A save counts only if the reply is a number, the id of the saved form.
  phone.answer('PUT', reply(70101));
  await render(<WireForm formType="international" orderId="7" isPreviewMode />);
  await expect.element(page.getByText('Germany')).toBeVisible();
  await saveForm('international', '7');
  // No field was changed, so the form keeps its date of 1998 instead of being stamped anew, and
  // its old currency goes back untouched.
  expect(phone.requestsTo('PUT')).toMatchObject([
    { body: { wireInstruction, submissionDate: '11/14/1998' } },
  ]);
});

test('an election carries a share transfer under the name of its destination, with the day it settles', async () => {
  standIn('everything');
  const settlementDate = () => localStorage.getItem('form.settlementDate');
  const screen = await render(<WireForm formType="electronicShare" settlementDate="2027-03-05" />);
  await page.getByRole('radio', { name: 'No' }).click();
  expect(settlementDate()).toBe('2027-03-05');
  const kept = getFormData();
  await screen.unmount();
  // The day stays in storage only while the form is shown.
  expect(settlementDate()).toBeNull();
  // The day comes from the argument, 03-08, and not from the 03-05 that the form was shown with.
  // `toEqual` also rules out a second entry under `electronicShare`.
  expect(toFormFields(kept, '2027-03-08')).toEqual({
    domesticShareForm: expect.objectContaining({
      destination: expect.objectContaining({ settlementDate: '2027-03-08' }),
    }),
    saveFormAsDefault: true,
  });
});
