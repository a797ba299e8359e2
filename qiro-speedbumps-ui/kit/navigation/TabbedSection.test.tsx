/*
 * Checks that reaching a tab reports it once, although both focus and click can select. A small
 * owner component keeps the selected id, as the strip itself only reports.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { TabbedSection } from './TabbedSection.tsx';

const TABS = ['Overview', 'Activity'].map((label, id) => ({ id, label }));

function Tabs({ onChange }: { onChange: (id: number) => void }) {
  const [selectedId, setSelectedId] = useState(0);
  const select = (id: number) => {
    setSelectedId(id);
    onChange(id);
  };
  return <TabbedSection data={TABS} selectedId={selectedId} onChange={select} />;
}

test('a tab is selected once, by click or by the focus that reaches it', async () => {
  const onChange = vi.fn();
  const screen = await render(<Tabs onChange={onChange} />);
  // The first Tab key lands on the tab already selected, and its focus still reports 0; the second
  // reaches Activity.
  await userEvent.tab();
  await userEvent.tab();
  await expect
    .element(screen.getByRole('tab', { name: 'Activity' }))
    .toHaveAttribute('aria-selected', 'true');
  await screen.getByTestId('tab-item-0').click();
  // The last click gives a single 0: once the focus has selected the tab, the click finds it
  // selected and stays silent.
  expect(onChange.mock.calls).toEqual([[0], [1], [0]]);
});
