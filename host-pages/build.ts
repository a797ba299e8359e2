import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'vite';
import { type HostPage, placeholders } from './placeholders.ts';

const FOLDER = import.meta.dirname;

export const HOST_PAGES = Object.keys(placeholders) as HostPage[];

/** Writes each page as one file that needs no other and keeps the placeholders for the phone app. */
export async function buildHostPages(outputFolder: string): Promise<void> {
  await mkdir(outputFolder, { recursive: true });
  for (const page of HOST_PAGES) {
    await writeFile(join(outputFolder, `${page}.html`), await buildHostPage(page));
  }
}

/**
 * The text of a page with its style and script inside, and the placeholders at its end. There they stand after a
 * tag that makes text of all that follows, so that no value can run as script or break the page.
 */
export async function buildHostPage(page: HostPage): Promise<string> {
  const [template, style, script] = await Promise.all([
    readFile(join(FOLDER, `${page}.html`), 'utf8'),
    readFile(join(FOLDER, 'page.css'), 'utf8'),
    bundle(`${page}.ts`),
  ]);
  const lines = Object.entries(placeholders[page]).map(([name, placeholder]) => `${name}: ${placeholder}\n`);
  return template
    .replace('<link rel="stylesheet" href="./page.css">', () => `<style>\n${style}</style>`)
    .replace(` src="./${page}.ts">`, () => `>\n${script}`)
    .concat('<plaintext hidden>\n', ...lines);
}

async function bundle(entry: string): Promise<string> {
  const result = await build({
    root: FOLDER,
    configFile: false,
    logLevel: 'warn',
    build: {
      write: false,
      minify: false,
      rolldownOptions: { input: join(FOLDER, entry), output: { format: 'iife' } },
    },
  });
  if (!('output' in result)) throw new Error(`${entry} was not built into one script.`);
  return result.output[0].code;
}
