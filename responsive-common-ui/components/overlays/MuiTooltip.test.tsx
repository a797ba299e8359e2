/*
 * Checks the tooltip that toggles with a tap, on a bare page and inside a modal. Taps pass through
 * two places: the anchor toggles by itself, while the bubble listens on the document and ignores
 * taps on the anchor or in a tooltip.
 */
import { describe, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Icon } from '../icon/Icon.ts';
import { Modal } from './Modal.tsx';
import { MuiTooltip } from './MuiTooltip.tsx';

const tooltip = page.getByRole('tooltip');
const anchor = page.getByAltText('info');

const infoTooltip = (
  <MuiTooltip title="The whole text">
    <img src={Icon.IconInfo} alt="info" />
  </MuiTooltip>
);

describe('MuiTooltip', () => {
  test('opens and closes with a tap on its anchor, and closes with a tap elsewhere only', async () => {
    await render(
      <>
        {infoTooltip}
        <p>Elsewhere</p>
      </>,
    );
    // Hovering comes first, to show that the pointer alone opens nothing.
    await anchor.hover();
    await expect.element(tooltip).not.toBeInTheDocument();
    await anchor.click();
    await tooltip.click();
    await expect.element(tooltip).toHaveTextContent('The whole text');
    await anchor.click();
    await expect.element(tooltip).not.toBeInTheDocument();
    await anchor.click();
    await page.getByText('Elsewhere').click();
    await expect.element(tooltip).not.toBeInTheDocument();
  });

  test('ends within the view, however long its text is', async () => {
    // At 2000 px the text is meant to outgrow the view, so the bubble has to limit its height to
    // the room below its top.
    await render(
      <MuiTooltip title={<p style={{ height: 2000 }}>A long text</p>}>
        <img src={Icon.IconInfo} alt="info" />
      </MuiTooltip>,
    );
    await anchor.click();
    await expect
      .poll(() => tooltip.element().getBoundingClientRect().bottom)
      .toBeLessThanOrEqual(window.innerHeight);
  });

  test('works by keyboard inside a dialog, which stays open on Escape', async () => {
    await render(
      <Modal show headless onClose={() => {}}>
        {infoTooltip}
      </Modal>,
    );
    // A headless modal has no close button, so the anchor gets the focus when the dialog opens.
    await expect.element(anchor).toHaveFocus();
    await userEvent.keyboard('{Enter}');
    await expect.element(tooltip).toBeVisible();
    await tooltip.click();
    await userEvent.keyboard('{Escape}');
    await expect.element(tooltip).not.toBeInTheDocument();
    // The bubble catches Escape on the window before the dialog does and cancels it, so no fade
    // begins.
    await expect.element(page.getByTestId('overlay-container')).toHaveAttribute('data-fade', 'in');
  });
});
