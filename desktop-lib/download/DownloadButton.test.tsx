/*
 * Downloads real grids through the button and its dialog, and catches what would leave the page: a
 * replaced link click decodes the file into `files`, a replaced `fetch` puts the request body into
 * `log`. The grids register themselves through `downloadCallback`, so the path from registry to
 * file is the real one. Both lists start empty before each test. The `download` helper returns
 * right after the confirming click, while the content is still being collected, so the tests have
 * to wait for their results.
 */
import GcGrid from '@zek/gc-grid';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { DownloadButton } from './DownloadButton.tsx';
import { downloadCallback } from './registry.ts';

/** The files that the page handed to the browser. */
let files: { name: string; type?: string; text: string }[];
let log: unknown[];

beforeEach(() => {
  files = [];
  log = [];
  // A regular function, not an arrow, because `this` has to be the link that was clicked.
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    // An address of another form gives no match; the file is then recorded with an empty text
    // instead of throwing here.
    const [, type, base64 = ''] = /^data:(.*);base64,(.*)$/.exec(this.href) ?? [];
    // `atob` gives one character per byte. The bytes have to be decoded as UTF-8 afterwards, or
    // "ü" would come out as two characters.
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    files.push({
      name: this.download,
      type,
      text: new TextDecoder('utf-8', { ignoreBOM: true }).decode(bytes),
    });
  });
  vi.spyOn(window, 'fetch').mockImplementation(async (_address, request) => {
    log.push(JSON.parse(String(request?.body)));
    return new Response();
  });
});

const grid = (uniqueGridClass: string, name: string) => (
  <GcGrid
    uniqueGridClass={uniqueGridClass}
    recordUniqueField="id"
    columns={[
      { key: 'name', name: 'Asset', width: 100 },
      { key: 'value', name: 'Value', width: 100 },
    ]}
    records={[{ id: 1, name, value: 5 }]}
    onDownload={downloadCallback}
  />
);

/**
 * Renders one grid outside the `holdings` element and two inside, so that a file with "Not this
 * one" would show that the context was ignored. `nothing` holds no grid, and `unknown` holds a
 * mark for which no getter is registered.
 */
const download = async (format: string, context = 'holdings') => {
  const screen = await render(
    <div id="app">
      <DownloadButton documentTitle=" My Holdings & more" appId="app" contextElementId={context} />
      {grid('elsewhere', 'Not this one')}
      <div id="holdings">
        <p data-grid-filter="awards">
          Status
          <br />
          Open
        </p>
        <p data-grid-filter="awards">
          Type
          <br />
          RSU
        </p>
        {grid('awards', 'Müller "A"')}
        {grid('others', 'Fund')}
      </div>
      <div id="nothing" />
      <div id="unknown">
        <div data-download="unknown" />
      </div>
    </div>,
  );
  await screen.getByRole('button', { name: 'Download' }).click();
  const dialog = screen.getByRole('dialog', { name: 'Download Holdings Info' });
  // Searched within the dialog, because the button on the page has the same name.
  const confirm = dialog.getByRole('button', { name: 'Download' });
  await expect.element(dialog.getByRole('combobox', { name: 'Format' })).toHaveFocus();
  await expect.element(confirm).toBeDisabled();
  await userEvent.selectOptions(dialog.getByRole('combobox'), format);
  await confirm.click();
  return dialog;
};

/**
 * The Swedish form of a date is year-month-day, which splits at its hyphens. The title loses its
 * leading space here, while the text of the file keeps it.
 */
const name = () => {
  const [year, month, day] = new Date().toLocaleDateString('sv').split('-');
  return `KOL_My_Holdings_&_more_${month}_${day}_${year}`;
};

test('grids are saved as comma-separated lines, to the letter', async () => {
  const dialog = await download('csv');
  // The CSV file is written in the same turn that asks the dialog to close, so it is there once
  // the dialog has gone.
  await expect.element(dialog).not.toBeInTheDocument();
  // A quote within a value is doubled and the value quoted again: Müller "A" becomes "Müller
  // ""A""".
  const awards = '"Filtered by - Status: Open, Type: RSU",,\r\n"Asset","Value"\r\n"Müller ""A""","5"';
  const others = '"Asset","Value"\r\n"Fund","5"';
  expect(files).toEqual([
    { name: `${name()}.csv`, type: 'text/x-csv', text: ` MY HOLDINGS & MORE\n${awards}\n\n${others}` },
  ]);
  expect(log).toEqual([{ requestUri: expect.stringMatching(/\/download\/csv$/), body: '"csv"' }]);
});

test('grids are saved as the table of a spreadsheet', async () => {
  await download('xls');
  // The table has to be rendered before it is saved, so the file comes later than the click.
  await expect.poll(() => files.length).toBe(1);
  const [file] = files;
  expect(file).toMatchObject({ name: `${name()}.xls`, type: 'application/vnd.ms-excel' });
  expect(file?.text).toContain(`<x:Name>${name().replace('&', '&amp;')}</x:Name>`);
  const rows = new DOMParser().parseFromString(file?.text ?? '', 'text/html').querySelectorAll('tr');
  // The empty strings are the bare rows that the button puts before each grid.
  expect(Array.from(rows, (row) => Array.from(row.cells, (cell) => cell.textContent).join('|'))).toEqual([
    ' MY HOLDINGS & MORE',
    '',
    'Filtered by - Status: Open, Type: RSU',
    'Asset|Value',
    'Müller "A"|5',
    '\u00a0|\u00a0',
    '',
    'Asset|Value',
    'Fund|5',
    '\u00a0|\u00a0',
  ]);
});

test('without a grid the file is empty', async () => {
  await download('csv', 'nothing');
  await expect.poll(() => files.map(({ text }) => text)).toEqual(['']);
});

test('a grid that nobody registered stops the download', async () => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  const dialog = await download('csv', 'unknown');
  await expect
    .poll(() => String(report.mock.lastCall?.[0]))
    .toBe('Error: Missing getter for "unknown" entity');
  // The dialog closes after the content has arrived, so a failure leaves it open, with nothing
  // saved or logged.
  await expect.element(dialog).toBeVisible();
  expect([files, log]).toEqual([[], []]);
});
