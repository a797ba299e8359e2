import type { Page } from 'playwright-core';
import { tap } from './tap.ts';

const nextYear = new Date().getFullYear() + 1;

const wizard = (path: string) => (step: string) => `qiro-mobile-ui/index.html#/wizard/${path}/${step}`;

/** The addresses of the wizards' steps, as seen from the folder of a release line. */
export const wizards = {
  purchase: wizard(`espp/byCompositeKey/ESPP1/7/${nextYear}-06-30`),
  /** Of a plan that shows what a contribution comes to. */
  modelledPurchase: wizard(`espp/byCompositeKey/ESPP2/1/${nextYear}-12-31`),
  taxes: wizard(`tax/RA-20311/${nextYear}-09-15`),
  agreement: wizard('ogc/RC-3377'),
};

/** Reads an agreement to its end, and accepts it. What is left is to confirm that. */
export const readAndSign = async (page: Page) => {
  await page.getByTestId('input-field').fill('Maya Lindqvist');
  await page.getByRole('heading', { name: 'Sign' }).click();
  await page.keyboard.press('End');
  await tap('Accept')(page);
};
