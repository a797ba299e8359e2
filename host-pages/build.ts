import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'vite';

const FOLDER = import.meta.dirname;

export const HOST_PAGES = ['yt_sigfig_iframe', 'fastlink', 'pfm'] as const;
export type HostPage = (typeof HOST_PAGES)[number];

/** Writes each page as one file that needs no other and keeps the placeholders for the phone app. */
export async function buildHostPages(outputFolder: string): Promise<void> {
  await mkdir(outputFolder, { recursive: true });
  for (const page of HOST_PAGES) {
    await writeFile(join(outputFolder, `${page}.html`), await buildHostPage(page));
  }
}

/** The text of a page with its style and script inside. All the rest stays as the source has it. */
export async function buildHostPage(page: HostPage): Promise<string> {
  const [template, style, script] = await Promise.all([
    readFile(join(FOLDER, `${page}.html`), 'utf8'),
    readFile(join(FOLDER, 'page.css'), 'utf8'),
    bundle(`${page}.ts`),
  ]);
  return template
    .replace('<link rel="stylesheet" href="./page.css">', () => `<style>\n${style}</style>`)
    .replace(`<script type="module" src="./${page}.ts"></script>`, () => `<script>\n${script}</script>`);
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
