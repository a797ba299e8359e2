import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import GcGrid, { DefaultCell, type DownloadGetter } from '../index.tsx';
import { columns, groups, linesOf, required, row } from '../testing/grants.ts';
import { withoutFormula } from './withoutFormula.ts';

test('downloads hold what the screen shows, with all groups open', async () => {
  let get: DownloadGetter = () => {};
  const screen = await render(
    <GcGrid
      {...required}
      records={groups}
      showTotal="bottom"
      showSummary
      sorting={{ col: 'name', dir: 1 }}
      onDownload={(_, getter) => {
        get = getter;
      }}
    />,
  );
  const answer = vi.fn();
  get({ format: 'csv', title: 'My "grants"' }, answer);
  expect(answer).toHaveBeenLastCalledWith(
    null,
    [
      '"MY ""GRANTS""",,',
      '"Grant","Amount"',
      '"Total","120.00"',
      '"Stock",,',
      '"RSU-1","10.00"',
      '"RSU-2","20.00"',
      '"RSU-3","TBD"',
      '"Subtotal","30.00"',
      '"Options",,',
      '"Not now",,',
      '"Subtotal","90.00"',
    ].join('\r\n'),
  );

  get({ format: 'xls', filters: 'Open' }, answer);
  const [, sheet] = answer.mock.lastCall ?? [];
  await screen.rerender(
    <table>
      <tbody>{sheet}</tbody>
    </table>,
  );
  expect(linesOf('tr').slice(0, 5)).toEqual(['Open', 'Grant|Amount', 'Total|120.00', 'Stock', 'RSU-1|10.00']);

  get({ format: 'pdf' }, answer);
  expect(answer).toHaveBeenLastCalledWith('format unsupported or absent.');
  expect(answer).toHaveBeenCalledTimes(3);
});

test('a download writes the values of a renderer in the form of their column', async () => {
  let get: DownloadGetter = () => undefined;
  const screen = await render(
    <GcGrid
      {...required}
      columns={columns.map((column) => ({ ...column, renderer: <DefaultCell /> }))}
      records={[row(1, 1234.5), row(2, -1), { ...row(3, -2), name: '=1+1' }]}
      onDownload={(_, getter) => {
        get = getter;
      }}
    />,
  );
  const answer = vi.fn();
  get({ format: 'csv' }, answer);
  expect(answer).toHaveBeenLastCalledWith(
    null,
    ['"Grant","Amount"', '"RSU-1","1,234.50"', '"RSU-2","TBD"', '"\'=1+1","-2.00"'].join('\r\n'),
  );
  get({ format: 'xls' }, answer);
  await screen.rerender(
    <table>
      <tbody>{answer.mock.lastCall?.[1]}</tbody>
    </table>,
  );
  expect(linesOf('tr')).toContain("'=1+1|-2.00");
});

test.each([
  ['=HYPERLINK("http://a.b")', '\'=HYPERLINK("http://a.b")'],
  ['@SUM(A1)', "'@SUM(A1)"],
  ['-2+3', "'-2+3"],
  ['+cmd|x', "'+cmd|x"],
  [' =1', "' =1"],
  ['-1.234,50', '-1.234,50'],
  ['-1\u00a0234.50', '-1\u00a0234.50'],
  ['-1e-7', '-1e-7'],
  ['-', '-'],
  ['a=b', 'a=b'],
])('a spreadsheet gets %j as %j', (text, written) => {
  expect(withoutFormula(text)).toBe(written);
});
