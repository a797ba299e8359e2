/*
 * Checks how the wizard moves: one step for each tap, a last step that cannot be handed in by
 * accident, the notice about the deposit sweep, and where a kept form opens again. The tests fill
 * in a form through the helpers, then look at the heading, at the requests sent or at the form
 * data that getFormData returns.
 */
import { isInReach, reply, textsOf } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openFormsPage } from '../testing/openFormsPage.tsx';
import { arrived, fillInW9, heading, openW9, tick, US_NUMBER, w8OnFile } from '../testing/taxForms.tsx';
import { getFormData } from '../wire-form/formActions.ts';
import { WireForm } from '../wire-form/WireForm.tsx';

test('a double tap goes on by one step', async () => {
  const { tap, enter } = await openW9();
  await tap('Continue');
  await page.getByText('I am a U.S. Citizen').click();
  await enter(US_NUMBER, '123456789');
  // Step 3 has its button in the same place. If the second click got through, it would act on that
  // step, and the bar might no longer say 3 of 5.
  await userEvent.dblClick(page.getByRole('button', { name: 'Continue' }));
  await expect.element(heading('Verify Information')).toBeVisible();
  await expect.element(page.getByTestId('progress-bar-container')).toHaveTextContent('3 of 5');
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
  // Only timeouts are faked, and before the tap that brings up the last step, so that the delay
  // started there is under the control of the test.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await tap('Continue');
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect.element(submit).toBeEnabled();
  // The step may be left out, so its button is enabled at once. What holds back a hasty tap is
  // that the button cannot be reached for a while.
  expect(isInReach(submit.element())).toBe(false);
  vi.advanceTimersByTime(1200);
  await expect.poll(() => isInReach(submit.element())).toBe(true);
  expect(phone.requestsTo('PUT')).toEqual([]);
});

// The notice needs both the setting 3090 and an enrollment that is known to be false. With null
// nobody knows, and so nothing is told.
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
      // While the notice is due, the button of the last step says Continue, and Submit is found in
      // the dialog.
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

// The form was kept on step 5. It opens there only if all earlier steps are still complete, and
// otherwise at the step that lacks something.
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
  // The last heading on the page is read, because the form filled in before may still stand above
  // this one.
  await expect.poll(() => textsOf('h2').at(-1)).toBe(at);
});

test('a host that goes on showing a submitted form has it begin again, unsigned', async () => {
  await fillInW9();
  const kept = getFormData('W9');
  // This handler resolves without leading anywhere, which is how a host behaves that keeps the
  // form on the screen.
  await render(<WireForm formType="W9" savedState={kept} handleOnNext={async () => {}} />);
  await page.getByRole('button', { name: 'Submit' }).last().click();
  await expect.poll(() => textsOf('h2').at(-1)).toBe('Personal information');
  expect(getFormData('W9').form.wTaxForm.data.certificationsSignatureDate).toBeNull();
});
