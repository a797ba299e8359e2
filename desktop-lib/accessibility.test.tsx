/*
 * Opens each component as a user would and lets axe look for accessibility violations in what then
 * shows. Every case pairs the text to click with the element to render, and one test body serves
 * them all: render, click, wait for the opened content, scan.
 */
import axe from 'axe-core';
import type { ReactElement } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { FlyoutArea, FlyoutMenu, FlyoutWarning } from './flyouts/index.tsx';
import { ComboboxMultiSelectable, HoldingsSummaryContent } from './index.ts';

beforeEach(() => page.viewport(900, 700));

/**
 * The three amounts share one array, so a component that changed one in place would change the
 * others.
 */
const holding = (type: string) => {
  const amount = [{ value: 10 }];
  return { type, availableValue: amount, unavailableValue: amount, totalValue: amount };
};
const holdings = ['GRANT_OPTIONS', 'GRANT_RESTRICTED', 'GRANT_SAR', 'GRANT_RESTRICTED_CASH', 'SHARES'].map(
  holding,
);
const options = [{ id: 1, label: 'Options', list: [{ id: 'a', label: 'Grant A' }] }];

/** Each with the text of what opens it. */
test.each<[string, ReactElement]>([
  [
    'Award-Based Assets',
    <HoldingsSummaryContent
      key="holdings"
      kolAssets={holdings}
      otherAssets={[{ id: 'plan', source: 'Savings Plan', amount: 5 }]}
      hasOtherAssetsLoaded
    />,
  ],
  [
    'Trade',
    <FlyoutMenu key="menu" dataUniqueId="7" onClick actions={[{ id: 'sell', link: '#sell', name: 'Sell' }]}>
      Trade
    </FlyoutMenu>,
  ],
  [
    'About',
    <FlyoutArea key="area" dataUniqueId="7" title="Awards" content="What they are">
      About
    </FlyoutArea>,
  ],
  [
    'Quantity',
    <FlyoutWarning key="warning" dataUniqueId="7" content="Too many" toggleFlyout>
      <label>
        Quantity <input />
      </label>
    </FlyoutWarning>,
  ],
  [
    'None',
    <ComboboxMultiSelectable
      key="options"
      labels={{ all: 'All', none: 'None', ok: 'OK' }}
      onSelect={() => {}}
    >
      {{ id: 'root', list: options }}
    </ComboboxMultiSelectable>,
  ],
])('%s opens what keyboards and screen readers can use', async (name, element) => {
  const screen = await render(<main style={{ padding: 150 }}>{element}</main>);
  // A locator that matches several elements is refused by a click, so the first match is taken.
  await screen.getByText(name).first().click();
  // One selector list covers the different components: whichever marker appears shows that the
  // content is open. Without the wait, axe could scan the closed state and pass without having
  // seen the content.
  await expect
    .poll(() => document.querySelector('.is-active, .gc-grid-content-row, [role=tree]'))
    .toBeTruthy();
  // The scan covers the rendered container and runs only the rules that carry one of these three
  // tags.
  const { violations } = await axe.run(screen.container, { runOnly: ['wcag2a', 'wcag2aa', 'wcag21aa'] });
  // Each violation becomes one string per element, the rule's id followed by the markup, so a
  // failure names both the rule and the place. Two elements breaking one rule give two strings.
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
});
