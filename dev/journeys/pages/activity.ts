import type { FrameLocator, Page } from 'playwright-core';

/** What a participant does with the lists of activities. */
export function activityPage(screen: FrameLocator | Page) {
  const button = (name: string) => screen.getByRole('button', { name, exact: true });

  return {
    record: (text: string) => screen.getByRole('button', { name: text }),
    async filterBy(filter: string, choice: string) {
      await screen.getByText('Filter').click();
      await button(filter).click();
      await screen.getByText(choice, { exact: true }).click();
      await button('Apply').click();
    },
    /** Cancels the opened order, with a second tap by accident. */
    async cancelOrder() {
      await button('Cancel order').click();
      await button('Yes, Cancel').dblclick();
    },
    modifyOrder: () => button('Modify order').click(),
    waitForTab: (name: string) => button(name).and(screen.locator('[aria-pressed=true]')).waitFor(),
  };
}
