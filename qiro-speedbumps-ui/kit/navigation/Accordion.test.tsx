/*
 * Checks what the accordion draws and reports for a fixed open item, "vesting". The callback is a
 * mock that changes nothing, so that item stays open however often it is pressed, and each press
 * on it reports null again.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Accordion, type AccordionItemProps } from './Accordion.tsx';

/**
 * Drawing nothing is enough, because the accordion reads this element's props and never renders
 * it.
 */
const Item = (_: AccordionItemProps) => null;

const renderQuestions = async () => {
  const onItemClick = vi.fn();
  const screen = await render(
    <Accordion openedItemId="vesting" onItemClick={onItemClick} dataTestId="faq">
      <Item itemId="grant" title="What is a grant?">
        A promise of shares
      </Item>
      <Item itemId="vesting" title="What is vesting?">
        <a href="#more">More</a>
        <input aria-label="Ask" />
      </Item>
    </Accordion>,
  );
  return { screen, onItemClick };
};

test('shows the open item alone and reports which to open next', async () => {
  const { screen, onItemClick } = await renderQuestions();
  // A closed item keeps its content section on the page, but empty.
  await expect.element(screen.getByTestId('faq_grant-content')).toHaveTextContent('');
  await expect.element(screen.getByRole('link', { name: 'More' })).toBeVisible();
  await screen.getByTestId('faq_grant-title').click();
  await screen.getByRole('button', { name: 'What is vesting?' }).click();
  // The click left the focus on the title button, so Enter presses it once more.
  await userEvent.keyboard('{Enter}');
  expect(onItemClick.mock.calls).toEqual([['grant'], [null], [null]]);
});

test('Enter within the open content closes it, but never while typing', async () => {
  const { screen, onItemClick } = await renderQuestions();
  await screen.getByRole('textbox').click();
  await userEvent.keyboard('two words{Enter}');
  expect(onItemClick).not.toHaveBeenCalled();
  // Steps back from the text field to the link, whose key press bubbles up to the content section.
  await userEvent.tab({ shift: true });
  await userEvent.keyboard('{Enter}');
  expect(onItemClick).toHaveBeenCalledExactlyOnceWith(null);
});
