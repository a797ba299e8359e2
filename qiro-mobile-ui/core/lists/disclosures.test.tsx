import { standIn } from '@zek/dev/testing';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '#testing/renderScreen.tsx';
import type { DisclosureType } from './DisclosuresModal.tsx';
import { DisclosuresRow } from './DisclosuresRow.tsx';
import { FIRM_PAGE_LINK } from './firmPage.ts';

/**
 * Holds the open flag as a parent must. Without a type it passes `undefined`, so the row falls
 * back to HOLDINGS.
 */
function Listing({ disclosureType }: { disclosureType?: DisclosureType }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <DisclosuresRow
      showDisclosuresModal={isOpen}
      handleDisclosuresRowClick={() => setOpen(true)}
      handleCloseDisclosuresModal={() => setOpen(false)}
      disclosureType={disclosureType}
    />
  );
}

test('the link of the holdings disclosures opens outside the app, and leaves them open', async () => {
  const { messages } = standIn();
  await renderScreen(<Listing />);
  await page.getByTestId('awards-disclosures-text').click();
  // Two common paragraphs and three for holdings make five. The count is polled because the
  // dialog's code arrives through a dynamic import.
  await expect.poll(() => page.getByRole('dialog').getByRole('paragraph').elements()).toHaveLength(5);
  await page.getByRole('button', { name: FIRM_PAGE_LINK }).click();
  expect(messages).toEqual([
    { appName: 'mobileUI', action: 'url', value: { url: FIRM_PAGE_LINK, external_browser: true } },
  ]);
  await expect.element(page.getByRole('dialog', { name: 'Disclosures' })).toBeVisible();
});

test('the disclosures of activities are two paragraphs, which a tap outside closes', async () => {
  await renderScreen(<Listing disclosureType="ACTIVITY" />);
  await page.getByTestId('awards-disclosures-text').click();
  await expect.poll(() => page.getByRole('dialog').getByRole('paragraph').elements()).toHaveLength(2);
  // A click lands in the middle of an element by default, so the corner is named to stay beside
  // the dialog.
  await page.getByTestId('overlay-container').click({ position: { x: 2, y: 2 } });
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});
