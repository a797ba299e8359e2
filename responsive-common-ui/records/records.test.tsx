/*
 * Shows small plan records through one table of fields, in a grid and in lines, and compares the
 * resulting texts. The table uses its own context type, with a currency and a rate beside the
 * texts.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { createTexts } from '../text/index.ts';
import { code, date, entries, type Field, FieldGrid, FieldLines, number } from './index.ts';

/**
 * "Since:" brings its colon along while "Plan" has none, and the key "7" is a code that records
 * refer to.
 */
const t = createTexts({
  common: {
    'plan.name': 'Plan',
    'plan.since': 'Since:',
    'plan.fee': 'Fee',
    'plan.units': 'Units',
    '7': 'Seven',
  },
});

interface PlanContext {
  t: typeof t;
  currency: string;
  rate: number;
}

interface Plan {
  name?: string | number | null;
  since?: unknown;
  fee?: number;
  units?: string;
}

const fields: readonly Field<Plan, PlanContext>[] = [
  { id: 'name', label: 'plan.name', draw: code },
  { id: 'since', label: 'plan.since', draw: date() },
  {
    id: 'fee',
    label: 'plan.fee',
    unit: ({ currency }) => ` (${currency})`,
    // A missing fee stays undefined instead of becoming NaN; 600 at a rate of 2 becomes 1200,
    // drawn as "1,200.00".
    value: ({ fee }, { rate }) => fee && fee * rate,
    draw: number(2),
    // Hides a fee of exactly 0; a missing one would still be shown.
    isHidden: ({ fee }) => fee === 0,
  },
  { id: 'units', label: 'plan.units', draw: entries, isWide: true },
];

const context: PlanContext = { t, currency: 'EUR', rate: 2 };

// In the second record the fee of 0 removes its cell, while the missing units keep theirs with an
// empty value. A date given as a string counts as not available.
test.each<[Plan, string[]]>([
  [
    { name: 7, since: [2024, 3, 5], fee: 600, units: '[{"key":"7","value":3}]' },
    ['PlanSeven', 'Since:3/5/2024', 'Fee (EUR)1,200.00', 'Units3\u00a0Seven'],
  ],
  [{ name: null, since: '2024-03-05', fee: 0 }, ['PlanN/A', 'Since:N/A', 'Units']],
])('a grid shows %j by its table', async (record, texts) => {
  const { container } = await render(<FieldGrid fields={fields} record={record} context={context} />);
  expect(Array.from(container.querySelectorAll('dl > div'), (field) => field.textContent)).toEqual(texts);
});

test('in lines, each label ends in one colon', async () => {
  const screen = await render(
    <FieldLines fields={fields.slice(0, 2)} record={{}} context={context} testIdPrefix="plan-" />,
  );
  // The colon of "Since:" is cut off before one is added, so it does not double.
  expect(screen.container.textContent).toBe('Plan:\u00a0N/ASince:\u00a0N/A');
  await expect.element(screen.getByTestId('plan-since')).toBeVisible();
});

// The type checker does the real work: an expected error that does not occur is itself an error.
test('a label without text does not compile', () => {
  // @ts-expect-error no such key
  const field: Field<Plan, PlanContext> = { id: 'name', label: 'plan.missing' };
  expect(field.id).toBe('name');
});
