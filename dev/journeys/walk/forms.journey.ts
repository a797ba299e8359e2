/*
 * Walks through the forms of the current release, from the list down to the signature of a tax
 * form. `emptyForm` and `taxForm` build rows for `walkThrough` that share their first steps, and
 * `verifyCitizen` carries a tax form on to its later pages. Every row starts again from the same
 * address.
 */
import type { Page } from 'playwright-core';
import { preparePhones } from '../openPhone.ts';
import { formsPage } from '../pages/forms.ts';
import { tap } from '../pages/tap.ts';
import { type Screen, walkThrough } from './walkThrough.ts';

preparePhones();

const at = 'qiro-forms-ui/index.html';

/**
 * The title is both the name of the row and the form that is picked from the list.
 */
const emptyForm = (title: string, shows: string): Screen => ({
  name: title,
  at,
  open: (page) => formsPage(page).add(title),
  shows,
});

/**
 * `answer` takes over once the address is entered. It gets nothing but the page, so the result of
 * `tap` can be passed as it is.
 */
const taxForm = (name: string, shows: string, answer: (page: Page) => Promise<unknown>): Screen => ({
  name,
  at,
  async open(page) {
    await formsPage(page).add('Form W-9');
    await formsPage(page).enterAddress();
    await answer(page);
  },
  shows,
});

/**
 * Further `taps` follow the first Continue in the order given. Without them it stops where Verify
 * and Continue is offered; with `'Verify and Continue', 'By checking', 'Continue'` it goes on to
 * the signature.
 */
const verifyCitizen = async (page: Page, ...taps: string[]) => {
  await tap('I am a U.S. Citizen')(page);
  await formsPage(page).enterTaxpayerNumber('123456789');
  await tap('Continue', ...taps)(page);
};

walkThrough(
  [
    { name: 'the forms', at, shows: 'Date submitted' },
    { name: 'a form on file', at, open: tap('View'), shows: 'Tax status' },
    emptyForm('Form W-8BEN', 'Personal information'),
    emptyForm('Form W-9', 'Personal information'),
    emptyForm('ACH Transfer Form', 'Participant Information'),
    emptyForm('Non-U.S. Financial Institution Wire', 'Participant Information'),
    emptyForm('Electronic Share Transfer', 'Participant Information'),
    {
      name: 'the numbers on a check',
      at,
      async open(page) {
        await formsPage(page).add('ACH Transfer Form');
        await tap('Bank and Checking', 'See reference')(page);
      },
      shows: 'Check reference',
    },

    taxForm('the status of an alien', 'Have you renounced', tap('Non-Resident', 'Yes')),
    taxForm('what a tax status means', 'present in the United States', (page) =>
      page.getByTestId('tax-status-info-btn').nth(1).click(),
    ),
    taxForm('the answers of a tax form', 'Verify and Continue', verifyCitizen),
    taxForm('the certification of a tax form', 'By checking', (page) =>
      verifyCitizen(page, 'Verify and Continue'),
    ),
    taxForm('the signature of a tax form', 'I have read', (page) =>
      verifyCitizen(page, 'Verify and Continue', 'By checking', 'Continue'),
    ),
  ],
  { lines: ['current'] },
);
