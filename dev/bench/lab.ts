import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { build } from 'vite';
import { shared } from '../../vite.shared.ts';
import { findChromium } from '../browser/findChromium.ts';
import { startServer } from '../server.ts';
import { type Start, timeUntilShown, workUntilShown } from './unwatchedPage.ts';

/** The development server sends what lies in dist/ as it is. */
const OUTPUT = resolve(import.meta.dirname, '../../dist/bench');

/** Where pages are built and opened to be measured. */
export interface Lab {
  /** Builds `pages/<name>`, to be opened at `bench/<name>/`, and gives the files that its script is made of. */
  build: (name: string) => Promise<string[]>;
  /** Opens a page in a browser that has seen none before; `prepare` comes before its first byte. */
  open: (path: string, prepare?: (page: Page) => Promise<unknown>) => Promise<Page>;
  /** How long a page takes until it shows a text, in ms. */
  start: (path: string, start: Start) => Promise<number>;
  /** How long the processor works for that, in ms. */
  work: (path: string, start: Omit<Start, 'isOnPhoneNetwork'>) => Promise<number>;
}

/** Gives `use` a lab and clears it away afterwards. */
export async function withLab(use: (lab: Lab) => Promise<void>): Promise<void> {
  // The server would make it "development", for the builds in this process too.
  process.env.NODE_ENV = 'production';
  const server = await startServer();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await use({
      build: buildPage,
      async open(path, prepare) {
        const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
        await prepare?.(page);
        await page.goto(`${server.address}dist/${path}`, { waitUntil: 'commit' });
        return page;
      },
      start: (path, start) => timeUntilShown(browser, `${server.address}dist/${path}`, start),
      work: (path, start) => workUntilShown(browser, `${server.address}dist/${path}`, start),
    });
  } finally {
    await Promise.all([browser.close(), server.close(), rm(OUTPUT, { recursive: true, force: true })]);
  }
}

async function buildPage(name: string): Promise<string[]> {
  const files = new Set<string>();
  await build({
    ...shared,
    configFile: false,
    root: resolve(import.meta.dirname, 'pages', name),
    base: './',
    logLevel: 'warn',
    build: { outDir: resolve(OUTPUT, name), emptyOutDir: true, target: 'es2022' },
    plugins: [
      ...(shared.plugins ?? []),
      {
        name: 'files',
        generateBundle(_, bundle) {
          for (const file of Object.values(bundle)) {
            if (file.type !== 'chunk') continue;
            for (const [id, { renderedLength }] of Object.entries(file.modules))
              if (renderedLength) files.add(id);
          }
        },
      },
    ],
  });
  return [...files];
}
