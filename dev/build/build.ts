/*
 * Builds the host pages and the micro-frontends of both release lines side by side, in a new
 * folder under .cache. Once all of that has succeeded, the current line is copied to a second name
 * and the result takes the place of dist. A failed build therefore leaves the existing dist as it
 * was.
 */
import { cp, mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { buildHostPages } from '../../host-pages/build.ts';
import { buildContainer, buildPage } from './buildMicroFrontend.ts';
import { type Line, lineFolders } from './lineFolders.ts';
import { replaceFolder } from './replaceFolder.ts';

const repository = resolve(import.meta.dirname, '../..');

interface MicroFrontend {
  name: string;
  /** The lines in which another page can load the app as a module. */
  containers?: readonly Line[];
  isOnlyCurrent?: boolean;
  /** A further build of the earlier line. It has a page of its own, whose root element names it. */
  furtherBuild?: string;
}

const microFrontends: readonly MicroFrontend[] = [
  { name: 'qiro-mobile-ui', containers: ['current', 'earlier'] },
  { name: 'qiro-transaction-ui', containers: ['current'] },
  { name: 'qiro-awards-education-ui', furtherBuild: '5.0.1' },
  { name: 'qiro-speedbumps-ui' },
  { name: 'qiro-forms-ui', isOnlyCurrent: true },
];

async function buildLine(line: Line, dist: string): Promise<void> {
  const folder = join(dist, lineFolders[line]);
  await Promise.all([
    buildHostPages(join(folder, 'host-pages')),
    ...microFrontends.map(async ({ name, containers, isOnlyCurrent, furtherBuild }) => {
      if (isOnlyCurrent && line !== 'current') return;
      const output = join(folder, name);
      // The steps for one app run in turn: addPage reads the index.html that buildPage has written
      // to the same folder.
      await buildPage(name, line, output);
      if (line === 'earlier' && furtherBuild) await addPage(output, furtherBuild);
      if (containers?.includes(line)) await buildContainer(name, line, output);
    }),
  ]);
}

async function addPage(folder: string, build: string): Promise<void> {
  const page = await readFile(join(folder, 'index.html'), 'utf8');
  // For build 5.0.1, this writes 5.0.1.html beside index.html, with a root element that starts
  // <html data-build="5.0.1". Only the first match is replaced.
  await writeFile(join(folder, `${build}.html`), page.replace('<html', `<html data-build="${build}"`));
}

async function buildAll(): Promise<void> {
  const cache = join(repository, '.cache');
  await mkdir(cache, { recursive: true });
  // Each run gets a folder of its own, so that two at once don't mix their files. It lies inside
  // the repository because a rename can't cross file systems, as it might from the system's
  // temporary folder.
  const folder = await mkdtemp(join(cache, 'build-'));
  const next = join(folder, 'dist');
  try {
    await Promise.all([buildLine('current', next), buildLine('earlier', next)]);
    await cp(join(next, lineFolders.current), join(next, 'release-stable'), { recursive: true });
    await replaceFolder(join(repository, 'dist'), next);
  } finally {
    // This also removes the former dist, which replaceFolder has moved to dist.previous-1 beside
    // the new one.
    await rm(folder, { recursive: true, force: true });
  }
}

await buildAll();
